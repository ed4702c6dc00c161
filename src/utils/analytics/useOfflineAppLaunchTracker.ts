import { useCallback, useEffect, useRef } from "react";
import type { NetworkState } from "@/platform/net";
import { useLatest } from "@/utils/useLatest";
import {
	reportOfflineLaunches,
	storeOfflineLaunch,
	storeOfflinePageVisit,
} from "./offlineLaunchReport";

/** At the start, the phone may report several states in a row. The last one counts. */
const NETWORK_SETTLING_MS = 10_000;

/** Ignores errors: analytics must never disturb the app. */
function runSafely(task: () => void): void {
	try {
		task();
	} catch {
		// Without storage the launch isn't counted.
	}
}

/** Counts offline launches and the pages opened then, and reports them once the phone is online again. */
export function useOfflineAppLaunchTracker(network: NetworkState) {
	const launchType = useRef<"undecided" | "online" | "offline">("undecided");
	const wasConnected = useRef<boolean | null>(null);
	const hasReportedReconnection = useRef(false);
	const countedPages = useRef(new Set<string>());
	const latestNetwork = useLatest(network);

	useEffect(() => {
		const { isConnected, type } = network;
		const isReconnection = isConnected === true && wasConnected.current === false;
		wasConnected.current = isConnected;
		if (isReconnection && !hasReportedReconnection.current) {
			hasReportedReconnection.current = true;
			runSafely(() => reportOfflineLaunches(launchType.current === "offline", type));
		}

		if (launchType.current === "offline") return;
		const timer = setTimeout(() => {
			if (isConnected === false) {
				launchType.current = "offline";
				runSafely(() => storeOfflineLaunch(type));
			} else {
				launchType.current = "online";
				runSafely(() => reportOfflineLaunches(false, type));
			}
		}, NETWORK_SETTLING_MS);
		return () => clearTimeout(timer);
	}, [network]);

	const trackOfflinePageVisit = useCallback((page: string) => {
		const isOffline = latestNetwork.current.isConnected === false;
		if (!isOffline || countedPages.current.has(page)) return;
		countedPages.current.add(page);
		runSafely(() => storeOfflinePageVisit(page));
	}, []);

	return { trackOfflinePageVisit };
}
