import { settings } from "../settings";
import type { NativeEvent } from "./types";

const { APPSFLYER_DEV_KEY: devKey, APP_STORE_ID: appId, LINK_DOMAIN: domain } = settings;

/**
 * The attribution service counts installations, and keeps the link that led to one. Builds without a key don't
 * load it.
 */
const load = async () => (devKey ? (await import("react-native-appsflyer")).default : undefined);

const listeners = new Set<(event: NativeEvent) => void>();
const held: NativeEvent[] = [];
let hasBegun = false;

const deliver = () => {
	if (listeners.size === 0) return;
	for (const event of held.splice(0)) for (const listener of listeners) listener(event);
};

export function listenToLinks(listener: (event: NativeEvent) => void): () => void {
	listeners.add(listener);
	return () => void listeners.delete(listener);
}

/** Starts to deliver links. The library has none before it is initialised. */
export async function beginLinks(): Promise<void> {
	deliver();
	if (hasBegun) return;
	hasBegun = true;
	const service = await load();
	if (!service) return;
	service.onDeepLink(({ deepLinkStatus, data }) => {
		if (deepLinkStatus !== "FOUND") return;
		held.push({ detail: { action: data.deep_link_value, extra: JSON.stringify(data) } });
		deliver();
	});
	// A domain of one's own has to be known before the start, or its short links come without their values.
	if (domain && !domain.endsWith(".onelink.me"))
		await new Promise<unknown>((resolve) =>
			service.setOneLinkCustomDomains([domain], resolve, resolve),
		);
	await service.initSdk({ devKey, appId, onDeepLinkListener: true });
}

export async function installationOfService(): Promise<string | undefined> {
	const service = await load();
	return (
		service &&
		new Promise((resolve) => service.getAppsFlyerUID((_, id) => resolve(id || undefined)))
	);
}
