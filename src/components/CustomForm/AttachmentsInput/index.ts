export { AttachmentsField } from "./AttachmentsField";
export { AttachmentsInput } from "./AttachmentsInput";
export { AttachmentsInputOld } from "./AttachmentsInputOld";
