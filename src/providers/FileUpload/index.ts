export { StatusCode } from "@/tessaline";
export { baseName, buildFileUpload } from "./buildFileUpload";
export {
	DirectUploadCompleteError,
	DirectUploadCreateError,
	directUploadComplete,
	directUploadCreate,
} from "./directUploads";
export { excludedFileExtensions } from "./excludedFileExtensions";
export { FileUploadProvider, useClearFileUploads } from "./FileUploadProvider";
export {
	type Dimension,
	FileSource,
	type FileUpload,
	type GetUploadParams,
	type SourceFile,
	type UploadParams,
} from "./types";
