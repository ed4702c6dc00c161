import type { FileUpload } from "@/providers/FileUpload";
import type { SectionFile } from "../../sectionContent";

/** A file on its way. A copy that was drawn upon takes the place of a saved file once it is there. */
export interface UploadingFile extends FileUpload {
	/** The id of that file. */
	replaces?: string;
}

export interface FilesValues {
	files: SectionFile[];
	uploadingFiles: UploadingFile[];
}

/** How many files the section will have: a copy in place of another file is no further one. */
export const countFiles = ({ files, uploadingFiles }: FilesValues): number =>
	files.length + uploadingFiles.filter(({ replaces }) => !replaces).length;
