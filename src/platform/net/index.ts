import NetInfo from "@react-native-community/netinfo";
import { settings } from "../settings";
import type { Net, NetworkState } from "./types";

/** In milliseconds. */
const CHECK_TIMEOUT_MS = 15_000;
const CHECK_INTERVAL_MS = 60_000;
const RETRY_INTERVAL_MS = 5000;

/** Whether our own service responds; null while that is being checked. */
let isServiceReachable: boolean | null = null;
let lastState: NetworkState | undefined;
const listeners = new Set<(state: NetworkState) => void>();
function notifyListeners(state: NetworkState): void {
	lastState = state;
	for (const listener of [...listeners]) listener(state);
}

let runningCheck: AbortController | undefined;
let nextCheckTimer: ReturnType<typeof setTimeout> | undefined;
function stopChecks(): void {
	clearTimeout(nextCheckTimer);
	runningCheck?.abort();
	runningCheck = undefined;
}

/** Checks now and then regularly. This ends the series before: on the road the phone reports changes all the time. */
async function check(): Promise<void> {
	stopChecks();
	const thisCheck = new AbortController();
	runningCheck = thisCheck;
	const timeoutTimer = setTimeout(() => thisCheck.abort(), CHECK_TIMEOUT_MS);
	const hasAnswered = await fetch(`${settings.HTTP_ENDPOINT}/api`, {
		method: "HEAD",
		cache: "no-cache",
		signal: thisCheck.signal,
	}).then(
		() => true,
		() => false,
	);
	clearTimeout(timeoutTimer);
	if (runningCheck !== thisCheck) return;
	nextCheckTimer = setTimeout(check, hasAnswered ? CHECK_INTERVAL_MS : RETRY_INTERVAL_MS);
	if (isServiceReachable === hasAnswered) return;
	isServiceReachable = hasAnswered;
	if (lastState) notifyListeners({ ...lastState, isInternetReachable: isServiceReachable });
}

NetInfo.configure({
	// Android's own check asks Google, which some networks block. The library's checks outlive a change of the network.
	useNativeReachability: false,
	/** The library calls this whenever the phone reports a connection. */
	reachabilityShouldRun() {
		isServiceReachable ||= null;
		void check();
		return false;
	},
});

function listenToPhone(): void {
	NetInfo.addEventListener((state) => {
		if (state.isConnected === false) {
			stopChecks();
			isServiceReachable = false;
		}
		// The library still passes on Android's own result.
		notifyListeners({ ...state, isInternetReachable: isServiceReachable });
	});
}

export const net: Net = {
	listen(listener) {
		if (listeners.size === 0 && !lastState) listenToPhone();
		listeners.add(listener);
		if (lastState) listener(lastState);
		return () => void listeners.delete(listener);
	},
};

export type { NetworkState } from "./types";
