export { AttachmentFilesProvider } from "./AttachmentFilesProvider";
