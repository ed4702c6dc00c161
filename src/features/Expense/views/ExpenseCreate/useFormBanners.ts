import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import { getBannerErrors } from "@/components/Form";
import { StatusCode } from "@/providers/FileUpload";
import { type FormBannerErrors, FormBannerMessageType, type FormSubmitError } from "@/tessaline";
import { messages } from "./messages";
import { UnconfirmedExpenseError } from "./useSaveExpense";

/** The banners above the form: for a failed save, and for a failed receipt upload. */
export function useFormBanners() {
	const { formatMessage } = useIntl();
	const [formSubmitErrors, setFormSubmitErrors] = useState<FormBannerErrors>();
	const [hasFailedReceipt, setHasFailedReceipt] = useState(false);

	const onReceiptStatusChange = useCallback((status: StatusCode | undefined) => {
		const isUploading = status !== undefined && status <= StatusCode.InProgress;
		// The banner stays during a repeated upload, so that nothing moves.
		if (!isUploading) setHasFailedReceipt(status === StatusCode.Failed);
	}, []);
	const receiptWarning = {
		messageType: FormBannerMessageType.WarningMessage,
		message: formatMessage(messages.receiptUploadFailure),
	};
	function onFormSubmitError(error: FormSubmitError | UnconfirmedExpenseError): void {
		if (error instanceof UnconfirmedExpenseError)
			setFormSubmitErrors({ bannerError: { title: formatMessage(messages.mayBeSaved) } });
		else setFormSubmitErrors(getBannerErrors(error, formatMessage(messages.saveExpenseErrorTitle)));
	}
	return {
		formSubmitErrors,
		formWarnings: hasFailedReceipt ? [receiptWarning] : undefined,
		clearFormSubmitErrors: () => setFormSubmitErrors(undefined),
		onFormSubmitError,
		onReceiptStatusChange,
	};
}
