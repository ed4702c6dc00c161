import type { LocalFile } from "@/platform/pictures";
import { baseName, excludedFileExtensions, type SourceFile } from "@/providers/FileUpload";
import { remoteConfig } from "@/providers/RemoteConfig";
import { recordEvent } from "@/utils/analytics";

/** The limits for one selection. */
export const MAX_SELECTED_FILES = 50;
export const MAX_TOTAL_FILE_SIZE = 750 * 1024 * 1024;
const FILE_UPLOAD_FAILED = "File Upload Failed";

export enum validateFilesReturnType {
	TooManyFilesError = "TooManyFilesError",
	FileSizeExceededError = "FileSizeExceededError",
	FilesValid = "FilesValid",
}

/** The name for the upload. */
const nameOf = ({ fileName, uri }: LocalFile) => baseName(fileName ?? "") || baseName(uri);

/** Some systems treat "Setup.EXE. " as "setup.exe". */
function extensionOf(file: LocalFile): string | undefined {
	const name = nameOf(file).replace(/[.\s]+$/, "");
	return name.includes(".") ? name.split(".").at(-1)?.toLowerCase() : undefined;
}

const isSafe = (file: LocalFile) => !excludedFileExtensions.includes(extensionOf(file) ?? "");

export const partitionFilesBySafety = (files: readonly LocalFile[]) => ({
	safe: files.filter(isSafe),
	unsafe: files.filter((file) => !isSafe(file)),
});

/** Without duplicates. */
export const getFileExtensions = (files: readonly LocalFile[]): string[] => [
	...new Set(files.map(extensionOf).filter((extension) => extension !== undefined)),
];

export function validateFiles(files: readonly LocalFile[]): validateFilesReturnType {
	if (files.length > MAX_SELECTED_FILES) return validateFilesReturnType.TooManyFilesError;
	const size = files.reduce((sum, { fileSize = 0 }) => sum + fileSize, 0);
	if (size <= MAX_TOTAL_FILE_SIZE) return validateFilesReturnType.FilesValid;
	const reason = validateFilesReturnType.FileSizeExceededError;
	if (remoteConfig.readBoolean("enableFileUploadTracking"))
		recordEvent({
			name: FILE_UPLOAD_FAILED,
			customAttributes: { reason, size },
			sendToAmplitude: true,
		});
	return reason;
}

export const buildSourceFile = (localFile: LocalFile): SourceFile => ({
	uri: localFile.uri,
	name: nameOf(localFile),
	type: localFile.type ?? "application/octet-stream",
	size: localFile.fileSize ?? 0,
	...(localFile.width &&
		localFile.height && { dimension: { width: localFile.width, height: localFile.height } }),
	thumbnailUri: localFile.thumbnailUri,
	file: localFile.file,
});
