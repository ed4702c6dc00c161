export { FileUploadStatusBanner } from "./FileUploadStatusBanner";
