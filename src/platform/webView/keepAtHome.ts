import { links } from "../links";

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** Android may ask twice about one press. In milliseconds. */
const ONE_PRESS = 1000;

/**
 * Keeps a page on its own origin: once it has loaded, links to other origins open in the phone's browser,
 * which shows their address. Inside the app a foreign page would look like the app's own, and Android's web
 * view would give it the camera and microphone that the app may use.
 */
export function keepAtHome(url: string) {
	let home: string | undefined;
	let left = { address: "", at: 0 };
	return {
		/** Called when a page has loaded, even after redirects. The first one sets the origin. */
		stand(address: string): void {
			home ??= originOf(address);
		},
		mayOpen(address: string): boolean {
			const origin = originOf(address);
			if (!home || !origin || origin === home || address === url) return true;
			const isAskedAgain = left.address === address && Date.now() - left.at < ONE_PRESS;
			left = { address, at: Date.now() };
			if (!isAskedAgain) links.openURL(address).catch(() => undefined);
			return false;
		},
	};
}
