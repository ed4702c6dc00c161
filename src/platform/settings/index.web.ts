import { build } from "./build";
import type { Settings } from "./types";

/**
 * One browser build serves every stand-in service, whatever its port: the page says where it is.
 * The first of these that is there counts:
 *
 * 1. `?service=http://127.0.0.1:PORT` in the page's address; the tab remembers it;
 * 2. what the tab remembers;
 * 3. the global `briskoService`, set by the page or a test before the app's script runs;
 * 4. the build setting EXPO_PUBLIC_HTTP_ENDPOINT;
 * 5. the page's own origin.
 *
 * Only this machine's own address is taken from the page's address: a link from elsewhere must not
 * send a person's sign-in to a stranger.
 */
function serviceAddress(): string {
	const page = globalThis.location;
	const remembered = globalThis.sessionStorage;
	const asked = page && new URLSearchParams(page.search).get("service");
	if (asked && isOwnMachine(asked)) remembered?.setItem("brisko service", new URL(asked).origin);
	return (
		remembered?.getItem("brisko service") ||
		(globalThis as { briskoService?: string }).briskoService ||
		build.HTTP_ENDPOINT ||
		page?.origin ||
		"http://127.0.0.1"
	).replace(/\/$/, "");
}

function isOwnMachine(address: string): boolean {
	try {
		const { protocol, hostname } = new URL(address);
		return /^https?:$/.test(protocol) && ["127.0.0.1", "localhost", "[::1]"].includes(hostname);
	} catch {
		return false;
	}
}

const HTTP_ENDPOINT = serviceAddress();

export const settings: Settings = {
	...build,
	HTTP_ENDPOINT,
	WS_ENDPOINT: HTTP_ENDPOINT.replace(/^http/, "ws"),
};
