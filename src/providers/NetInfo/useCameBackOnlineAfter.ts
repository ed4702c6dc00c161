import { useEffect } from "react";
import { type NetworkState, net } from "@/platform/net";
import { useLatest } from "@/utils/useLatest";
import { useLastReport } from "./NetInfoProvider";

/** Stricter than the app's online state: an unknown state counts as offline. */
function isConnected(state: NetworkState): boolean {
	if (typeof state.isConnected !== "boolean") return state.isInternetReachable === true;
	return typeof state.isInternetReachable === "boolean"
		? state.isInternetReachable
		: state.isConnected;
}

/**
 * Calls back when the phone is online again after at least this many minutes.
 *
 * It listens to the phone directly. The shared network state ignores reports in which only `isInternetReachable`
 * changes, and after a tunnel that is the last one that Android sends.
 */
export function useCameBackOnlineAfter(callback: () => unknown, minutes = 1): void {
	const latestOptions = useLatest({ callback, minutes });
	const lastReport = useLastReport();
	useEffect(() => {
		let wentOfflineAt = isConnected(lastReport.current) ? undefined : Date.now();
		return net.listen((state) => {
			if (!isConnected(state)) {
				// A failed check on a connected phone only shows a weak line. Failed queries are repeated anyway.
				if (state.isConnected !== true) wentOfflineAt ??= Date.now();
				return;
			}
			const offlineSince = wentOfflineAt;
			wentOfflineAt = undefined;
			if (offlineSince === undefined) return;
			const { callback, minutes } = latestOptions.current;
			const offlineMinutes = Math.trunc((Date.now() - offlineSince) / 60_000);
			if (minutes <= 0 || offlineMinutes >= minutes) callback();
		});
	}, [lastReport]);
}

/** Calls back at every reconnection, however short the phone was offline. */
export function useRefetchOnConnection(callback: () => unknown): void {
	useCameBackOnlineAfter(callback, 0);
}
