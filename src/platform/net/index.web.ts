import { outside } from "../outside";
import type { Net, NetworkState } from "./types";

declare module "../outside" {
	interface Events {
		/** Overrides the browser's state until the page reloads. */
		network: Partial<NetworkState> & { isConnected: boolean };
	}
}

const connected: NetworkState = {
	isConnected: true,
	isInternetReachable: true,
	type: "wifi",
	details: null,
};
const disconnected: NetworkState = {
	isConnected: false,
	isInternetReachable: false,
	type: "none",
	details: null,
};

let simulatedState: NetworkState | undefined;
outside.listen("network", (change) => {
	simulatedState = { ...(change.isConnected ? connected : disconnected), ...change };
});

const readState = () =>
	simulatedState ?? (globalThis.navigator?.onLine === false ? disconnected : connected);

export const net: Net = {
	listen(listener) {
		const report = () => listener(readState());
		const stop = outside.listen("network", report);
		globalThis.addEventListener?.("online", report);
		globalThis.addEventListener?.("offline", report);
		report();
		return () => {
			stop();
			globalThis.removeEventListener?.("online", report);
			globalThis.removeEventListener?.("offline", report);
		};
	},
};

export type { NetworkState } from "./types";
