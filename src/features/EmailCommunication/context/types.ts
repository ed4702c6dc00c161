import type { FileUpload } from "@/providers/FileUpload";

/** A file from this phone. */
export interface DeviceAttachment extends FileUpload {
	/** What the service calls it, once it is registered as an attachment. */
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
	/** The quote, the invoice or the form itself. */
	attachPdf: boolean;
}
