export {
	clearOldToast,
	configureToast,
	copyTextToClipboard,
	showToast,
	useToastHeight,
} from "./showToast";
export { Toast } from "./Toast";
export type * from "./types";
