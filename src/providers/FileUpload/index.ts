export { FileUploadProvider } from "./FileUploadProvider";
