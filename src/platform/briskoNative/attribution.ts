import { settings } from "../settings";
import type { NativeEvent } from "./types";

const { APPSFLYER_DEV_KEY: devKey, APP_STORE_ID: appId, LINK_DOMAIN: linkDomain } = settings;

/**
 * The attribution service counts installations, and keeps the link that led to one. Builds without a key don't
 * load it.
 */
async function loadAttributionLibrary() {
	if (!devKey) return undefined;
	const { default: library } = await import("react-native-appsflyer");
	return library;
}

const listeners = new Set<(event: NativeEvent) => void>();
const undeliveredLinks: NativeEvent[] = [];
let isStarted = false;

function deliverLinks(): void {
	if (listeners.size === 0) return;
	for (const link of undeliveredLinks.splice(0)) {
		for (const listener of listeners) listener(link);
	}
}

export function listenToLinks(listener: (event: NativeEvent) => void): () => void {
	listeners.add(listener);
	return () => void listeners.delete(listener);
}

/** Starts to deliver links. The library has none before it is initialised. */
export async function startLinks(): Promise<void> {
	deliverLinks();
	if (isStarted) return;
	isStarted = true;
	const library = await loadAttributionLibrary();
	if (!library) return;
	library.onDeepLink(({ deepLinkStatus, data }) => {
		if (deepLinkStatus !== "FOUND") return;
		undeliveredLinks.push({
			detail: { action: data.deep_link_value, extra: JSON.stringify(data) },
		});
		deliverLinks();
	});
	// A domain of one's own has to be known before the start, or its short links come without their values.
	if (linkDomain && !linkDomain.endsWith(".onelink.me"))
		await new Promise<unknown>((resolve) =>
			library.setOneLinkCustomDomains([linkDomain], resolve, resolve),
		);
	await library.initSdk({ devKey, appId, onDeepLinkListener: true });
}

export async function readAttributionId(): Promise<string | undefined> {
	const library = await loadAttributionLibrary();
	if (!library) return undefined;
	return new Promise((resolve) => library.getAppsFlyerUID((_, id) => resolve(id || undefined)));
}
