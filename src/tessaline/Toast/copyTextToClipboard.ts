import { copyText } from "../platform/copyText";
import { showToast } from "./showToast";
import type { ToastRequest } from "./types";

/** Copies a text, and confirms it with a toast. */
export function copyTextToClipboard(
	text: string,
	toast?: Pick<ToastRequest, "message" | "bottomTabsVisible">,
): void {
	copyText(text).then(
		(isCopied) => {
			if (isCopied && toast) showToast(toast);
		},
		// A browser may refuse to copy; then no toast is shown.
		() => undefined,
	);
}
