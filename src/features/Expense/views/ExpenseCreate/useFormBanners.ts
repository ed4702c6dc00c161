import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import { getBannerErrors } from "@/components/Form";
import { StatusCode } from "@/providers/FileUpload";
import { type FormBannerErrors, FormBannerMessageType, type FormSubmitError } from "@/tessaline";
import { messages } from "./messages";

/** No answer came, and no list of expenses tells whether it was made. */
export class MayBeSaved extends Error {}

/** What stands above the form: why it couldn't be saved, and that the receipt isn't there yet. */
export function useFormBanners() {
	const { formatMessage } = useIntl();
	const [formSubmitErrors, setFormSubmitErrors] = useState<FormBannerErrors>();
	const [hasFailedReceipt, setHasFailedReceipt] = useState(false);

	const onReceiptStatusChange = useCallback((status: StatusCode | undefined) => {
		const isUploading = status !== undefined && status <= StatusCode.InProgress;
		// While it is on its way once more, nothing above the form moves.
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
		onFormSubmitError: (error: FormSubmitError | MayBeSaved) =>
			setFormSubmitErrors(
				error instanceof MayBeSaved
					? { bannerError: { title: formatMessage(messages.mayBeSaved) } }
					: getBannerErrors(error, formatMessage(messages.saveExpenseErrorTitle)),
			),
		onReceiptStatusChange,
	};
}
