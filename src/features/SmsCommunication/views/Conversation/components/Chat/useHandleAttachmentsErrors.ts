import { useIntl } from "react-intl";
import type { FileUpload } from "@/providers/FileUpload";
import { messages } from "./messages";

const TOO_LARGE = "Can not upload files larger than";

/** The error text for a picture that couldn't be uploaded. */
export function useHandleAttachmentsErrors() {
	const { formatMessage, formatNumber } = useIntl();
	return {
		handleAttachmentsError({ errorMessage }: FileUpload): string {
			if (!errorMessage) return "";
			if (!errorMessage.includes(TOO_LARGE)) return formatMessage(messages.uploadError);
			const [bytes = "0"] = /\d+$/.exec(errorMessage.replaceAll('"', "")) ?? [];
			const maxSize = formatNumber(Number(bytes) / 1024 ** 2);
			return formatMessage(messages.maxFileSizeError, { maxSize });
		},
	};
}
