export { copyTextToClipboard } from "./copyTextToClipboard";
export { clearOldToast, configureToast, showToast } from "./showToast";
export { Toast } from "./Toast";
export { useToastHeight } from "./toastHeight";
export type * from "./types";
