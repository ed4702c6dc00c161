import { useEffect } from "react";
import { type NetworkState, net } from "@/platform/net";
import { useLatest } from "@/utils/useLatest";
import { useLastReport } from "./NetInfoProvider";

/** Stricter than the app's online state: what isn't known yet counts as offline. */
function isConnected(state: NetworkState): boolean {
	if (typeof state.isConnected !== "boolean") return state.isInternetReachable === true;
	return typeof state.isInternetReachable === "boolean"
		? state.isInternetReachable
		: state.isConnected;
}

/**
 * Runs the latest callback when the phone comes back online after at least so many whole minutes.
 *
 * It listens to the phone itself: the shared network state leaves out a report that changes only
 * whether the internet can be reached, and after a tunnel Android sends exactly that one last.
 */
export function useCameBackOnlineAfter(cb: () => unknown, minutes = 1): void {
	const latest = useLatest({ cb, minutes });
	const lastReport = useLastReport();
	useEffect(() => {
		let wentOfflineAt = isConnected(lastReport.current) ? undefined : Date.now();
		return net.listen((state) => {
			if (!isConnected(state)) {
				wentOfflineAt ??= Date.now();
				return;
			}
			const since = wentOfflineAt;
			wentOfflineAt = undefined;
			if (since === undefined) return;
			const { cb, minutes } = latest.current;
			if (minutes <= 0 || Math.trunc((Date.now() - since) / 60_000) >= minutes) cb();
		});
	}, [lastReport]);
}

/** Runs the callback at every return to online, however short the phone was offline. */
export function useRefetchOnConnection(cb: () => unknown): void {
	useCameBackOnlineAfter(cb, 0);
}
