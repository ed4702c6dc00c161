import {
	type AddedFile,
	type AttachedFiles,
	isAdded,
	savedFilesInOrder,
} from "@/components/InputFile";
import type { SectionFile } from "./sectionContent";

/** A new file that has arrived. */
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

/** What an editor saves: the files that the section had, with what was done to them there. */
export const editedFiles = (files: readonly SectionFile[], values: AttachedFiles): SectionFile[] =>
	savedFilesInOrder(files, values).map((file) => (isAdded(file) ? toNewSectionFile(file) : file));
