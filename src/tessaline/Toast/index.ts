export {
	configureToast,
	copyTextToClipboard,
	leaveToast,
	showToast,
	useIsToastAtBottom,
} from "./showToast";
export { Toast } from "./Toast";
export type * from "./types";
