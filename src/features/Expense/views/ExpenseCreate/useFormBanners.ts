import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import { getBannerErrors } from "@/components/Form";
import { StatusCode } from "@/providers/FileUpload";
import { type FormBannerErrors, FormBannerMessageType, type FormSubmitError } from "@/tessaline";
import { messages } from "./messages";

/** A save got no answer, and there is no list in which the app could look for the expense. */
export class UnconfirmedExpenseError extends Error {}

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
	return {
		formSubmitErrors,
		formWarnings: hasFailedReceipt
			? [
					{
						messageType: FormBannerMessageType.WarningMessage,
						message: formatMessage(messages.receiptUploadFailure),
					},
				]
			: undefined,
		clearFormSubmitErrors: () => setFormSubmitErrors(undefined),
		onFormSubmitError: (error: FormSubmitError | UnconfirmedExpenseError) =>
			setFormSubmitErrors(
				error instanceof UnconfirmedExpenseError
					? { bannerError: { title: formatMessage(messages.mayBeSaved) } }
					: getBannerErrors(error, formatMessage(messages.saveExpenseErrorTitle)),
			),
		onReceiptStatusChange,
	};
}
