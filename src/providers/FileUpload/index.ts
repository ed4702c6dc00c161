export { FileUploadProvider, useClearFileUploads } from "./FileUploadProvider";
