import type { FileUpload } from "@/providers/FileUpload";

/** A file from this phone. */
export interface DeviceAttachment extends FileUpload {
	/** The service's id, once the file is registered as an attachment. */
	deviceFileId?: string;
}

/** A file of one of the client's notes. */
export interface ChosenNoteFile {
	encodedId: string;
	fileName: string;
	fileSize: number;
	contentType: string;
	thumbnailUrl?: string | null;
	url: string;
}

export interface AttachmentFiles {
	deviceFiles: readonly DeviceAttachment[];
	attachmentNoteFiles: readonly ChosenNoteFile[];
	/** Whether the quote, invoice or form itself is attached. */
	attachPdf: boolean;
}
