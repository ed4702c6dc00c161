export { FilesTab } from "./FilesTab";
export { useAttachmentsQuery } from "./useAttachmentsQuery";
