import {
	type AddedFile,
	type AttachedFiles,
	isAdded,
	savedFilesInOrder,
} from "@/components/InputFile";
import type { SectionFile } from "./sectionContent";

/** A new file whose upload has finished. */
const toNewSectionFile = ({
	newBlobId = "",
	sourcePath,
	uploadUrl,
	type,
	name,
	size,
}: AddedFile): SectionFile => ({
	id: newBlobId,
	url: sourcePath,
	storedUrl: uploadUrl,
	contentType: type,
	fileName: name,
	fileSize: size,
});

/** The files that an editor saves: those of the section, with the additions and removals applied. */
export const getEditedFiles = (
	files: readonly SectionFile[],
	values: AttachedFiles,
): SectionFile[] =>
	savedFilesInOrder(files, values).map((file) => (isAdded(file) ? toNewSectionFile(file) : file));
