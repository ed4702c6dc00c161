export { ReviewAndConfirm } from "./ReviewAndConfirm";
