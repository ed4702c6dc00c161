import { type FileUpload, StatusCode } from "@/providers/FileUpload";
import type { SavedAttachment } from "./noteForm";

/** A file of the editor. An annotated copy remembers its original, which stays until the copy is safe. */
export interface AddedFile extends FileUpload {
	replaces?: AddedFile | SavedAttachment;
}

export const isAdded = (file: AddedFile | SavedAttachment): file is AddedFile => "uuid" in file;

/** The saved file at the beginning of a row of annotated copies. */
export function savedOriginal({ replaces }: AddedFile): SavedAttachment | undefined {
	if (!replaces || !isAdded(replaces)) return replaces;
	return savedOriginal(replaces);
}

/** The file with the latest news of an upload, be it its own or that of what it was drawn on. */
export function withReport(file: AddedFile, upload: FileUpload): AddedFile {
	const { replaces } = file;
	if (file.uuid === upload.uuid) return { ...upload, replaces };
	if (!replaces || !isAdded(replaces)) return file;
	const original = withReport(replaces, upload);
	return original === replaces ? file : { ...file, replaces: original };
}

const isFinished = ({ status, uploadUrl }: AddedFile) =>
	status === StatusCode.Completed && Boolean(uploadUrl);

/** The newest copy that has reached the storage; nothing where the saved file has to stay. */
export function newestFinished(file: AddedFile): AddedFile | undefined {
	if (isFinished(file)) return file;
	return file.replaces && isAdded(file.replaces) ? newestFinished(file.replaces) : undefined;
}
