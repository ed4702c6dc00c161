import { browserStore } from "../browserStore";
import { build } from "./build";
import type { Settings, SwitchName } from "./types";

/**
 * One browser build works with every stand-in service, whatever its port. The first of these addresses that
 * exists is used:
 *
 * 1. `?service=http://127.0.0.1:PORT` in the page's address, which the tab remembers;
 * 2. the global `briskoService`, set by the page or a test before the app's script runs;
 * 3. the address that the tab remembers;
 * 4. the build setting EXPO_PUBLIC_HTTP_ENDPOINT;
 * 5. the page's own origin.
 *
 * The page's address may only name this machine: a link from elsewhere must not send a user's credentials to a
 * foreign server.
 */
function serviceAddress(): string {
	const page = globalThis.location;
	const tabStorage = globalThis.sessionStorage;
	const requestedAddress = page && localOrigin(new URLSearchParams(page.search).get("service"));
	if (requestedAddress) tabStorage?.setItem("brisko service", requestedAddress);
	return (
		requestedAddress ||
		(globalThis as { briskoService?: string }).briskoService ||
		tabStorage?.getItem("brisko service") ||
		build.HTTP_ENDPOINT ||
		page?.origin ||
		"http://127.0.0.1"
	).replace(/\/$/, "");
}

function localOrigin(address: string | null): string | undefined {
	if (!address || !URL.canParse(address)) return undefined;
	const { protocol, hostname, origin } = new URL(address);
	const isLocal = ["127.0.0.1", "localhost", "[::1]"].includes(hostname);
	return /^https?:$/.test(protocol) && isLocal ? origin : undefined;
}

const HTTP_ENDPOINT = serviceAddress();

const switchStore = browserStore("developer settings:");

/** Takes effect at the next start. */
export const changeSwitch = (name: SwitchName, isOn: boolean): void =>
	switchStore.write(name, String(isOn));

export const settings: Settings = {
	...build,
	AUTH0_ENABLED: switchStore.read("AUTH0_ENABLED") ?? build.AUTH0_ENABLED,
	AUTH0_TOKENS_ENABLED: switchStore.read("AUTH0_TOKENS_ENABLED") ?? build.AUTH0_TOKENS_ENABLED,
	// The service decides whether to show a pop-up.
	CTA_POPUPS_ENABLED: build.CTA_POPUPS_ENABLED || "true",
	HTTP_ENDPOINT,
	COBROWSE_KEY: build.COBROWSE_KEY || "simulated",
	// The stand-in service also simulates the assistant.
	REALTIME_API_HOST: build.REALTIME_API_HOST || HTTP_ENDPOINT,
	WS_ENDPOINT: HTTP_ENDPOINT.replace(/^http/, "ws"),
};
