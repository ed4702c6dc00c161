import { links } from "../links";

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** An Android may ask about one press twice. */
const ONE_PRESS = 1000;

/**
 * For a page that nobody else watches: once it stands, what it links to elsewhere opens in the phone's browser, which
 * shows whose page it is. Here a stranger's page would look like the app's own, and Android's web view gives each one
 * the camera and the microphone as soon as the app has them.
 */
export function keepAtHome(url: string) {
	let home: string | undefined;
	let left = { address: "", at: 0 };
	return {
		/** Whatever way has led there. */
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
