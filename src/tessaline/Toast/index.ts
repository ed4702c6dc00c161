export {
	configureToast,
	copyTextToClipboard,
	leaveToast,
	showToast,
	useToastReach,
} from "./showToast";
export { Toast } from "./Toast";
export type * from "./types";
