import { links } from "../links";

/** Opens a mail, phone or text-message link in the phone's own app. Returns false for other addresses. */
export function openInOtherApp(address: string): boolean {
	if (!/^(mailto|tel|sms):/i.test(address)) return false;
	// If there is no such app, nothing happens, as in a browser.
	links.openURL(address).catch(() => undefined);
	return true;
}

/** Handles a link to a new window: the app couldn't show one, so the phone's browser does. */
export function openNewWindow(address: string, mayOpen?: (url: string) => boolean): void {
	if (openInOtherApp(address)) return;
	const isWebAddress = /^https?:/i.test(address);
	if (!isWebAddress || mayOpen?.(address) === false) return;
	links.openURL(address).catch(() => undefined);
}
