/** The answers of a form, by the names of their questions: a type, ":" and a key. */
export type FormValues = Record<string, unknown>;

interface FormFile {
	key?: string | null;
	fileName?: string | null;
	contentType?: string | null;
	fileSize?: number | null;
	thumbnailUrl?: string | null;
	url?: string | null;
}

/** A file that the service has, as an answer or a part of one. */
export interface FormAttachment {
	id: string;
	file: FormFile;
}

/** A photo added on the phone, as far as its answer needs it. */
export interface AddedAttachment {
	uuid: string;
	key?: string;
	newBlobId?: string;
	uploadUrl?: string;
	status?: number;
}

export interface AttachmentsAnswer {
	existingAttachments?: readonly FormAttachment[];
	attachmentsToAdd?: readonly AddedAttachment[];
	/** Ids, or the attachments themselves. */
	attachmentsToRemove?: readonly (string | { id: string })[];
	/** Of photos that an earlier save may have brought to the service, and that were taken out since. */
	keysToRemove?: readonly string[];
}

/** Of an attachment, or of one that is named by its id alone. */
export const idOf = (entry: string | { id: string }): string =>
	typeof entry === "string" ? entry : entry.id;
