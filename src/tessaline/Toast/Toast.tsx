import type { ToastProps, ToastRequest, ToastSettings } from "./types";

export const Toast = (_props: ToastProps) => null;
export const configureToast = (_settings: ToastSettings): void => undefined;
export const showToast = (_request: ToastRequest): void => undefined;
export const copyTextToClipboard = (
	_text: string,
	_toast?: Pick<ToastRequest, "message" | "bottomTabsVisible">,
): void => undefined;
