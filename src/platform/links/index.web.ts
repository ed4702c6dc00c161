import { alerts } from "../alerts";
import { outside } from "../outside";
import type { AppLinks, Links } from "./types";

declare module "../outside" {
	interface Reports {
		"link opened": string;
	}
	interface Events {
		/** The apps' URL schemes, such as "waze". */
		"apps installed": string[];
		/** One of the app's own links is opened while the app runs. */
		"link arrived": string;
	}
}

const browserSchemes = ["http", "https", "mailto", "tel", "telprompt"];
let appSchemes = ["maps", "comgooglemaps", "waze"];
outside.listen("apps installed", (schemes) => {
	appSchemes = schemes;
});

const schemeOf = (url: string) => url.split(":")[0]?.toLowerCase() ?? "";
const isOnThisMachine = (url: string) =>
	/^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])[:/]/.test(url);

/** A browser has no other apps: it opens files of the stand-in service, and shows an alert for other links. */
export const links: Links = {
	canOpenURL: async (url) => [...browserSchemes, ...appSchemes].includes(schemeOf(url)),
	async openURL(url) {
		outside.report("link opened", url);
		if (!globalThis.document) return;
		if (isOnThisMachine(url)) window.open(url, "_blank", "noopener");
		else alerts.alert("A phone leaves the app here", url);
	},
};

/**
 * `/?link=brisko%3A%2F%2FJobCreate` starts the app as that link would. The page's address has changed by the
 * time this is called, so the original one is read from the navigation entry.
 */
function launchLink(): string | null {
	const [navigationEntry] = globalThis.performance?.getEntriesByType?.("navigation") ?? [];
	const address = navigationEntry?.name ?? globalThis.location?.href;
	return address && URL.canParse(address) ? new URL(address).searchParams.get("link") : null;
}

export const appLinks: AppLinks = {
	launchLink: async () => launchLink(),
	listen: (listener) => outside.listen("link arrived", listener),
};

export type { Links } from "./types";
