import { alerts } from "../alerts";
import { outside } from "../outside";
import type { AppLinks, Links } from "./types";

declare module "../outside" {
	interface Reports {
		"link opened": string;
	}
	interface News {
		/** Their schemes, such as "waze". */
		"apps installed": string[];
		/** Somebody follows one of the app's own links while it runs. */
		"link arrived": string;
	}
}

const everywhere = ["http", "https", "mailto", "tel", "telprompt"];
let installed = ["maps", "comgooglemaps", "waze"];
outside.listen("apps installed", (schemes) => {
	installed = schemes;
});

const schemeOf = (url: string) => url.split(":")[0]?.toLowerCase() ?? "";
const isOnThisMachine = (url: string) =>
	/^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])[:/]/.test(url);

/** A browser has no other apps: it shows the files of the stand-in service, and names the rest. */
export const links: Links = {
	canOpenURL: async (url) => [...everywhere, ...installed].includes(schemeOf(url)),
	async openURL(url) {
		outside.report("link opened", url);
		if (!globalThis.document) return;
		if (isOnThisMachine(url)) window.open(url, "_blank", "noopener");
		else alerts.alert("A phone leaves the app here", url);
	},
};

/**
 * `/?link=brisko%3A%2F%2FJobCreate` starts the app as that link would. By the time that somebody asks for it
 * the address has moved on, but the browser remembers where the page began.
 */
function launchLink(): string | null {
	const [start] = globalThis.performance?.getEntriesByType?.("navigation") ?? [];
	const address = start?.name ?? globalThis.location?.href;
	return address && URL.canParse(address) ? new URL(address).searchParams.get("link") : null;
}

export const appLinks: AppLinks = {
	launchLink: async () => launchLink(),
	listen: (listener) => outside.listen("link arrived", listener),
};

export type { Links } from "./types";
