/*
 * Collects offline launches in storage and turns them into one log entry. The two store functions
 * add to what earlier runs of the app left under three shared keys, and the report reads all three
 * and then deletes them. Storage errors are not caught here, so callers have to do it.
 */
import { Platform } from "react-native";
import { recordLog } from "@/utils/logging";
import { storage } from "@/utils/storage";

const LAUNCHES_KEY = "offline_launch_tracker";
const SESSION_START_KEY = "offline_session_start";
const PAGE_VISITS_KEY = "offline_page_visits";
const WEEK_MS = 604_800_000;

interface Launch {
	timestamp: number;
	networkType: string;
}

export function storeOfflineLaunch(networkType: string): void {
	const launches = storage.readObject<Launch[]>(LAUNCHES_KEY) ?? [];
	const now = Date.now();
	storage.write(LAUNCHES_KEY, [...launches, { timestamp: now, networkType }]);
	// Overwritten by each launch, so the report's last session runs from the newest one.
	storage.write(SESSION_START_KEY, String(now));
}

export function storeOfflinePageVisit(page: string): void {
	const visits = storage.readObject<Record<string, number>>(PAGE_VISITS_KEY) ?? {};
	storage.write(PAGE_VISITS_KEY, { ...visits, [page]: (visits[page] ?? 0) + 1 });
}

function countByValue(values: string[]): Record<string, number> {
	const counts: Record<string, number> = {};
	for (const value of values) counts[value] = (counts[value] ?? 0) + 1;
	return counts;
}

/** Reports the stored offline launches, if any, and deletes them. */
export function reportOfflineLaunches(isLaunchOffline: boolean, networkType: string): void {
	const launches = storage.readObject<Launch[]>(LAUNCHES_KEY);
	// Page visits without a launch stay stored until a later report.
	if (!launches?.length) return;
	const now = Date.now();
	// `filter` returns a new array, so sorting in place is harmless. If all launches are too old,
	// the report still goes out, with a total of 0 and no durations.
	const recentLaunches = launches
		.filter(({ timestamp }) => now - timestamp < WEEK_MS)
		.sort((one, other) => one.timestamp - other.timestamp);
	const oldestTimestamp = recentLaunches[0]?.timestamp;
	// Without a stored start this is 0 or NaN, both falsy, so the duration is left out below.
	const sessionStart = Number(storage.readString(SESSION_START_KEY));
	const pageVisits = storage.readObject<Record<string, number>>(PAGE_VISITS_KEY) ?? {};
	const hasPageVisits = Object.keys(pageVisits).length > 0;
	recordLog("Offline app launches report", {
		total_offline_launches: recentLaunches.length,
		current_launch_offline: isLaunchOffline,
		platform: Platform.OS,
		network_type_breakdown: countByValue(recentLaunches.map((launch) => launch.networkType)),
		reconnected_via: networkType,
		oldest_launch_timestamp: oldestTimestamp,
		newest_launch_timestamp: recentLaunches.at(-1)?.timestamp,
		...(oldestTimestamp && { total_offline_duration_ms: now - oldestTimestamp }),
		...(sessionStart && { last_offline_session_duration_ms: now - sessionStart }),
		...(hasPageVisits && { offline_page_visits: pageVisits }),
	});
	// Comes last: if logging throws, the launches are kept for the next attempt.
	storage.multiRemove([LAUNCHES_KEY, SESSION_START_KEY, PAGE_VISITS_KEY]);
}
