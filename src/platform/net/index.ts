import NetInfo from "@react-native-community/netinfo";
import { settings } from "../settings";
import type { Net, NetworkState } from "./types";

/** In milliseconds. */
const LIMIT = 15_000;
const PAUSE = 60_000;
const PAUSE_AFTER_FAILURE = 5000;

/** Whether our own service responds; null while that is being checked. */
let isReached: boolean | null = null;
let last: NetworkState | undefined;
const listeners = new Set<(state: NetworkState) => void>();
function tell(state: NetworkState): void {
	last = state;
	for (const listener of [...listeners]) listener(state);
}

let running: AbortController | undefined;
let next: ReturnType<typeof setTimeout> | undefined;
function endChecks(): void {
	clearTimeout(next);
	running?.abort();
	running = undefined;
}

/** Checks now and then regularly. This ends the series before: on the road the phone reports changes all the time. */
async function check(): Promise<void> {
	endChecks();
	const own = new AbortController();
	running = own;
	const limit = setTimeout(() => own.abort(), LIMIT);
	const hasAnswered = await fetch(`${settings.HTTP_ENDPOINT}/api`, {
		method: "HEAD",
		cache: "no-cache",
		signal: own.signal,
	}).then(
		() => true,
		() => false,
	);
	clearTimeout(limit);
	if (running !== own) return;
	next = setTimeout(check, hasAnswered ? PAUSE : PAUSE_AFTER_FAILURE);
	if (isReached === hasAnswered) return;
	isReached = hasAnswered;
	if (last) tell({ ...last, isInternetReachable: isReached });
}

NetInfo.configure({
	// Android's own check asks Google, which some networks block. The library's checks outlive a change of the network.
	useNativeReachability: false,
	/** The library calls this whenever the phone reports a connection. */
	reachabilityShouldRun() {
		isReached ||= null;
		void check();
		return false;
	},
});

function begin(): void {
	NetInfo.addEventListener((state) => {
		if (state.isConnected === false) {
			endChecks();
			isReached = false;
		}
		// The library still passes on Android's own result.
		tell({ ...state, isInternetReachable: isReached });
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
