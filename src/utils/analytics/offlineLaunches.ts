/*
 * Decides whether the app was launched offline, remembers such launches in storage and reports
 * them when there is a connection. The hook's effect runs at each network change: it reports at
 * once on a return from offline, and otherwise waits for the state to settle before it stores or
 * reports. Refs carry the decision between the runs without rendering again. Reporting empties the
 * storage, so a second report finds nothing to send.
 */
import { useCallback, useEffect, useRef } from "react";
import { Platform } from "react-native";
import type { NetworkState } from "@/platform/net";
import { recordLog } from "@/utils/logging";
import { storage } from "@/utils/storage";
import { useLatest } from "@/utils/useLatest";

const LAUNCHES_KEY = "offline_launch_tracker";
const SESSION_START_KEY = "offline_session_start";
const PAGE_VISITS_KEY = "offline_page_visits";
const WEEK_MS = 604_800_000;
const SETTLING_MS = 10_000;

interface Launch {
	timestamp: number;
	networkType: string;
}

/** Ignores errors: analytics must never disturb the app. */
function quietly(work: () => void) {
	try {
		work();
	} catch {
		// Without storage the launch isn't counted.
	}
}

function recordOfflineLaunch(networkType: string) {
	const stored = storage.readString(LAUNCHES_KEY);
	// Unreadable JSON throws before anything is written, so the stored text stays as it was.
	const launches: Launch[] = stored ? JSON.parse(stored) : [];
	const now = Date.now();
	storage.write(LAUNCHES_KEY, [...launches, { timestamp: now, networkType }]);
	storage.write(SESSION_START_KEY, String(now));
}

const countBy = (values: string[]) => {
	const counts: Record<string, number> = {};
	for (const value of values) counts[value] = (counts[value] ?? 0) + 1;
	return counts;
};

function reportOfflineLaunches(isLaunchOffline: boolean, networkType: string) {
	const stored = storage.readObject<Launch[]>(LAUNCHES_KEY);
	if (!stored?.length) return;
	const now = Date.now();
	const recent = stored
		.filter(({ timestamp }) => now - timestamp < WEEK_MS)
		.sort((a, b) => a.timestamp - b.timestamp);
	const oldest = recent[0]?.timestamp;
	const sessionStart = Number(storage.readString(SESSION_START_KEY));
	const visits = storage.readObject<Record<string, number>>(PAGE_VISITS_KEY);
	recordLog("Offline app launches report", {
		total_offline_launches: recent.length,
		current_launch_offline: isLaunchOffline,
		platform: Platform.OS,
		network_type_breakdown: countBy(recent.map((launch) => launch.networkType)),
		reconnected_via: networkType,
		oldest_launch_timestamp: oldest,
		newest_launch_timestamp: recent.at(-1)?.timestamp,
		...(oldest && { total_offline_duration_ms: now - oldest }),
		...(sessionStart && { last_offline_session_duration_ms: now - sessionStart }),
		...(visits && Object.keys(visits).length > 0 && { offline_page_visits: visits }),
	});
	storage.multiRemove([LAUNCHES_KEY, SESSION_START_KEY, PAGE_VISITS_KEY]);
}

/** Counts offline launches and the pages opened then, and reports them once the phone is online again. */
export function useOfflineAppLaunchTracker(network: NetworkState) {
	// Stays undecided until the timer below has fired once.
	const launch = useRef<"undecided" | "online" | "offline">("undecided");
	const wasConnected = useRef<boolean | null>(null);
	const hasReportedReturn = useRef(false);
	const countedPages = useRef(new Set<string>());
	const latest = useLatest(network);

	useEffect(() => {
		const { isConnected, type } = network;
		// Only a change from false to true is a return. The first state follows null, so starting
		// online is none.
		const isBack = isConnected === true && wasConnected.current === false;
		wasConnected.current = isConnected;
		if (isBack && !hasReportedReturn.current) {
			hasReportedReturn.current = true;
			quietly(() => reportOfflineLaunches(launch.current === "offline", type));
		}

		// An offline launch is final: no new timer starts, so one mount stores at most one launch.
		if (launch.current === "offline") return;
		// Each network change clears the timer and starts another. Offline at 0 s and online at 4
		// s is therefore decided at 14 s, as online.
		const timer = setTimeout(() => {
			if (isConnected === false) {
				launch.current = "offline";
				quietly(() => recordOfflineLaunch(type));
			} else {
				// An unknown connection (null) ends up here too.
				launch.current = "online";
				quietly(() => reportOfflineLaunches(false, type));
			}
		}, SETTLING_MS);
		return () => clearTimeout(timer);
	}, [network]);

	const trackOfflinePageVisit = useCallback((page: string) => {
		// Reads the latest network through the ref, since this callback is created only once. An
		// unknown connection doesn't count as offline.
		if (latest.current.isConnected !== false || countedPages.current.has(page)) return;
		// Kept for the whole mount, so a page counts once even if the phone goes offline several
		// times.
		countedPages.current.add(page);
		quietly(() => {
			const visits = storage.readObject<Record<string, number>>(PAGE_VISITS_KEY) ?? {};
			storage.write(PAGE_VISITS_KEY, { ...visits, [page]: (visits[page] ?? 0) + 1 });
		});
	}, []);

	return { trackOfflinePageVisit };
}
