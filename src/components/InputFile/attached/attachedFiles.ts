import { type FileUpload, StatusCode } from "@/providers/FileUpload";
import type { StoredFile } from "@/tessaline";

/** A file that the record has already. */
export type SavedAttachment = StoredFile & { id: string };

/** A file of the form. An annotated copy remembers its original, which stays until the copy is safe. */
export interface AddedFile extends FileUpload {
	replaces?: AddedFile | SavedAttachment;
}

/** What a form with files holds of them. */
export interface AttachedFiles {
	/** Newest first. */
	attachmentsToAdd: AddedFile[];
	attachmentsToDelete: SavedAttachment[];
}

export const isAdded = (file: AddedFile | SavedAttachment): file is AddedFile => "uuid" in file;

/** The saved file at the beginning of a row of annotated copies. */
export function savedOriginal({ replaces }: AddedFile): SavedAttachment | undefined {
	if (!replaces || !isAdded(replaces)) return replaces;
	return savedOriginal(replaces);
}

/** The file and all that it was drawn on, newest first. */
export const copiesOf = (file: AddedFile): AddedFile[] => [
	file,
	...(file.replaces && isAdded(file.replaces) ? copiesOf(file.replaces) : []),
];

/** Changes a file and all that it was drawn on. Where nothing comes back, what was drawn on shows again. */
export function changeCopies(
	file: AddedFile,
	change: (copy: AddedFile) => AddedFile | undefined,
): AddedFile | SavedAttachment | undefined {
	const { replaces } = file;
	const original = replaces && isAdded(replaces) ? changeCopies(replaces, change) : replaces;
	const changed = change(file);
	return changed ? { ...changed, replaces: original } : original;
}

/** The file with the latest news of an upload, be it its own or that of what it was drawn on. */
export function withReport(file: AddedFile, upload: FileUpload): AddedFile {
	const { replaces } = file;
	if (file.uuid === upload.uuid) return { ...upload, replaces };
	if (!replaces || !isAdded(replaces)) return file;
	const original = withReport(replaces, upload);
	return original === replaces ? file : { ...file, replaces: original };
}

export const isFinished = ({ status, uploadUrl }: FileUpload): boolean =>
	status === StatusCode.Completed && Boolean(uploadUrl);

/** The newest copy that has reached the storage; nothing where the saved file has to stay. */
const newestFinished = (file: AddedFile) => copiesOf(file).find(isFinished);

export const isAttachmentUploadInProgress = (files: readonly FileUpload[] = []): boolean =>
	files.some(({ status }) => status <= StatusCode.InProgress);

/**
 * The record's own files and the new ones, in the order in which they were chosen. A copy stands where its original
 * stood.
 */
export function filesInOrder<Saved extends SavedAttachment>(
	saved: readonly Saved[],
	{ attachmentsToAdd, attachmentsToDelete }: AttachedFiles,
): (Saved | AddedFile)[] {
	const copies = new Map(attachmentsToAdd.map((file) => [savedOriginal(file)?.id, file]));
	const kept = saved.filter(({ id }) => !attachmentsToDelete.some((file) => file.id === id));
	const own = kept.map((file) => copies.get(file.id) ?? file);
	return [...own, ...attachmentsToAdd.filter((file) => !own.includes(file))];
}

/** The same as the record will have them: without what hasn't arrived. */
export const savedFilesInOrder = <Saved extends SavedAttachment>(
	saved: readonly Saved[],
	values: AttachedFiles,
): (Saved | AddedFile)[] =>
	filesInOrder(saved, values).flatMap((file) => {
		if (!isAdded(file)) return [file];
		const originalId = savedOriginal(file)?.id;
		const left = newestFinished(file) ?? saved.find(({ id }) => id === originalId);
		return left ? [left] : [];
	});

/** Those that reached the storage; the others are left out of what is saved. */
export const finishedFiles = ({
	attachmentsToAdd,
}: Pick<AttachedFiles, "attachmentsToAdd">): AddedFile[] =>
	attachmentsToAdd.map(newestFinished).filter((file) => file !== undefined);

/** What the record loses: removed files, and originals whose annotated copy is there in their place. */
export const filesToDelete = (values: AttachedFiles): SavedAttachment[] => [
	...values.attachmentsToDelete,
	...finishedFiles(values)
		.map(savedOriginal)
		.filter((file) => file !== undefined),
];
