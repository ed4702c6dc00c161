import { links } from "../links";

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** Android may ask twice about one press. In milliseconds. */
const SAME_PRESS_MS = 1000;

/**
 * Keeps a page on its own origin: once it has loaded, links to other origins open in the phone's browser,
 * which shows their address. Inside the app a foreign page would look like the app's own, and Android's web
 * view would give it the camera and microphone that the app may use.
 */
export function createOriginGuard(url: string) {
	let homeOrigin: string | undefined;
	let lastOpened = { address: "", openedAt: 0 };
	return {
		/** Called when a page has loaded, even after redirects. The first one sets the origin. */
		onPageLoaded(address: string): void {
			homeOrigin ??= originOf(address);
		},
		mayOpen(address: string): boolean {
			const origin = originOf(address);
			const hasLoaded = homeOrigin !== undefined;
			if (!hasLoaded || !origin || origin === homeOrigin || address === url) return true;
			const isSamePress =
				lastOpened.address === address && Date.now() - lastOpened.openedAt < SAME_PRESS_MS;
			lastOpened = { address, openedAt: Date.now() };
			if (!isSamePress) links.openURL(address).catch(() => undefined);
			return false;
		},
	};
}
