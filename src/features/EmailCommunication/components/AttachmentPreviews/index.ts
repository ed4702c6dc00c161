export { AssociatedDocument } from "./AssociatedDocument";
export { AttachmentPreviews } from "./AttachmentPreviews";
