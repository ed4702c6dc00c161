/*
 * Adds up the sizes of the form's uploaded and note files, and checks whether one more file fits
 * under the limit. The returned total follows the form through useWatch, while the check reads the
 * values anew when it is called. A refused file is reported through onError and in analytics;
 * adding an accepted one is left to the caller.
 */
import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { isAttachmentUploadInProgress } from "@/components/InputFile";
import { EMAIL_ATTACHMENT_LIMIT_EXCEEDED, recordEvent } from "@/utils/analytics";
import { humanBytesToMb } from "@/utils/format";
import type { AttachmentValues } from "./AddEmailAttachments";
import { messages } from "./messages";

/** The limit for all files of an e-mail together. */
export const MAX_ATTACHMENTS_BYTES = 10_000_000;

/**
 * Starts from 0, so an empty list gives 0.
 */
const sumSizes = (sizes: readonly number[]) => sizes.reduce((sum, size) => sum + size, 0);

/** Files that are still being uploaded don't count yet. */
function getTotalSize({ attachmentsToAdd, noteFiles }: AttachmentValues): number {
	// The check takes a list, so each file is wrapped in its own to be judged alone.
	const uploadedFiles = attachmentsToAdd.filter((file) => !isAttachmentUploadInProgress([file]));
	const noteFileSizes = noteFiles.map(({ fileSize }) => fileSize);
	return sumSizes(noteFileSizes) + sumSizes(uploadedFiles.map(({ size }) => size));
}

/** The size of the form's attachments, and the check whether another file still fits. */
export function useAttachmentSize(onError: (text: string) => void) {
	const { formatMessage } = useIntl();
	const { getValues } = useFormContext<AttachmentValues>();
	const values = useWatch<AttachmentValues>() as AttachmentValues;

	function validateFileSize(fileSize: number): boolean {
		// Read at call time, so files added since the last render count too.
		const currentValues = getValues();
		const totalSize = getTotalSize(currentValues);
		// The limit itself is allowed: 9,000,000 + 1,000,000 bytes pass, one byte more is refused.
		if (totalSize + fileSize <= MAX_ATTACHMENTS_BYTES) return true;
		const { attachmentsToAdd, noteFiles } = currentValues;
		onError(formatMessage(messages.exceededLimitMessage));
		// The count includes files that are still being uploaded, but the total size doesn't.
		recordEvent({
			name: EMAIL_ATTACHMENT_LIMIT_EXCEEDED,
			customAttributes: {
				attachments_count: String(attachmentsToAdd.length + noteFiles.length),
				total_attachment_size: `${humanBytesToMb(totalSize)}MB`,
				rejected_file_size: `${humanBytesToMb(fileSize)}MB`,
			},
			sendToAmplitude: true,
		});
		return false;
	}
	return { totalSize: getTotalSize(values), validateFileSize };
}
