export { AttachFiles } from "./AttachFiles";
export {
	type AddedFile,
	type AttachedFiles,
	filesInOrder,
	filesToDelete,
	finishedFiles,
	isAttachmentUploadInProgress,
	type SavedAttachment,
	savedFilesInOrder,
} from "./attached/attachedFiles";
export { useUploads } from "./attached/useUploads";
export { FileTile } from "./FileTile";
export { InputFile } from "./InputFile";
export { InputFile2 } from "./InputFile2";
export { useFileUpload } from "./upload/useFileUpload";
export {
	FileUploadSource,
	FileUploadSourceType,
	FileUploadStatus,
	useFileUploadTrackingEvents,
	useTrackingEvents,
} from "./upload/useTrackingEvents";
export { useDirectUpload, useInternalUpload } from "./upload/useUploadTarget";
export { useSaveAfterUploads } from "./useSaveAfterUploads";
