import { useIntl } from "react-intl";
import type { FileUpload } from "@/providers/FileUpload";
import { messages } from "./messages";

/** The beginning of the upload server's error text, which ends with the limit in bytes. It sends no error code. */
const TOO_LARGE_ERROR = "Can not upload files larger than";

/** The error text for a picture that couldn't be uploaded. */
export function useHandleAttachmentsErrors() {
	const { formatMessage, formatNumber } = useIntl();

	function handleAttachmentsError({ errorMessage }: FileUpload): string {
		if (!errorMessage) return "";
		if (!errorMessage.includes(TOO_LARGE_ERROR)) return formatMessage(messages.uploadError);
		// The message is JSON, so a quotation mark may follow the number.
		const errorText = errorMessage.replaceAll('"', "");
		const maxBytes = Number(/\d+$/.exec(errorText)?.[0] ?? 0);
		const maxSize = formatNumber(maxBytes / 1024 ** 2);
		return formatMessage(messages.maxFileSizeError, { maxSize });
	}
	return { handleAttachmentsError };
}
