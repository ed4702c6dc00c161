export { configureToast, copyTextToClipboard, leaveToast, showToast } from "./showToast";
export { Toast } from "./Toast";
export type * from "./types";
