import NetInfo from "@react-native-community/netinfo";
import { settings } from "../settings";
import type { Net, NetworkState } from "./types";

/** Whether our own service answers; nothing while that is being found out. */
let isReached: boolean | null = null;
let isPhoneSpeaking = false;

// Whether the internet can be reached is asked of our own service, not of a stranger's server.
NetInfo.configure({
	reachabilityUrl: `${settings.HTTP_ENDPOINT}/api`,
	reachabilityMethod: "HEAD",
	reachabilityTest: async () => true,
	// Android asks Google, which some networks keep out.
	useNativeReachability: false,
	// It asks this while it takes in what the phone says of its network.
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

/** The library passes Android's own opinion on all the same, and doesn't take it back when ours is the old one. */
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
