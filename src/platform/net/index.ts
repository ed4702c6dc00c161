import NetInfo from "@react-native-community/netinfo";
import { settings } from "../settings";
import type { Net, NetworkState } from "./types";

/** Whether our own service responds; null while that is being checked. */
let isReached: boolean | null = null;
let isPhoneSpeaking = false;

// Reachability is checked with our own service, not with a third party's server.
NetInfo.configure({
	reachabilityUrl: `${settings.HTTP_ENDPOINT}/api`,
	reachabilityMethod: "HEAD",
	reachabilityTest: async () => true,
	// Android's own check asks Google, which some networks block.
	useNativeReachability: false,
	// The library calls this while it handles a change reported by the phone.
	reachabilityShouldRun() {
		isPhoneSpeaking = true;
		queueMicrotask(() => {
			isPhoneSpeaking = false;
		});
		isReached ||= null;
		return true;
	},
});

let last: NetworkState | undefined;
const listeners = new Set<(state: NetworkState) => void>();

/**
 * The library still passes on Android's own result, and doesn't correct it if ours is unchanged. So a result
 * that comes with a change reported by the phone is replaced by ours.
 */
function begin(): void {
	NetInfo.addEventListener((state) => {
		if (!isPhoneSpeaking) isReached = state.isInternetReachable;
		last = { ...state, isInternetReachable: isReached };
		for (const listener of [...listeners]) listener(last);
	});
}

export const net: Net = {
	listen(listener) {
		if (listeners.size === 0 && !last) begin();
		listeners.add(listener);
		if (last) listener(last);
		return () => void listeners.delete(listener);
	},
};

export type { NetworkState } from "./types";
