import { links } from "../links";

/** A mail or telephone link is no page: the phone's own app takes it. Answers whether it was one. */
export function openOutside(address: string): boolean {
	if (!/^(mailto|tel|sms):/i.test(address)) return false;
	// Without such an app nothing happens, as in a browser.
	links.openURL(address).catch(() => undefined);
	return true;
}

/** What a page opens in a new window: within the app nobody would see it. */
export function openWindow(address: string, mayOpen?: (url: string) => boolean): void {
	if (openOutside(address) || !/^https?:/i.test(address) || mayOpen?.(address) === false) return;
	links.openURL(address).catch(() => undefined);
}
