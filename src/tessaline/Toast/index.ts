export { configureToast, copyTextToClipboard, showToast } from "./showToast";
export { Toast } from "./Toast";
export type * from "./types";
