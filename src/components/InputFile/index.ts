export {
	type AddedFile,
	type AttachedFiles,
	filesToDelete,
	finishedFiles,
	isAttachmentUploadInProgress,
	type SavedAttachment,
	savedOriginal,
} from "./attached/attachedFiles";
export { useAttachedFiles } from "./attached/useAttachedFiles";
export { useRestoredFiles } from "./attached/useRestoredFiles";
export { InputFile, type InputFileProps } from "./InputFile";
export { InputFile2 } from "./InputFile2";
export type { MediaType } from "./selection/sources";
export { fetchInternalUploadParams } from "./upload/fetchInternalUploadParams";
export {
	FileUploadSource,
	FileUploadSourceType,
	FileUploadStatus,
	useFileUploadTrackingEvents,
	useTrackingEvents,
} from "./upload/useTrackingEvents";
