import type { ApolloClient } from "@apollo/client";
import { setHours } from "date-fns";
import isEqual from "fast-deep-equal";
import { accountToday, toOutgoingDate } from "@/utils/format";
import { getAccountTimeZone } from "@/utils/permissions";
import { retryQuery } from "../recovery";
import { type DayQuery, dayQueries, dayQueryKey, dayQueryLoaded } from "./dayQueries";
import { accountDayRange, dayOfQuery } from "./nearDays";

/** The hour of the day, in the business's time zone. */
const AFTERNOON_HOUR = 15;

/** How long the plan for tomorrow counts as current, in milliseconds. The office may change it until the evening. */
const PLAN_CURRENT_MS = 600_000;

/**
 * From the afternoon on, repeats each query about today's schedule for tomorrow, in case the next morning starts without
 * a network. Returns a function that stops this.
 */
export function prefetchTomorrow(client: ApolloClient): () => void {
	const timeZone = getAccountTimeZone();
	const afternoonStart = +toOutgoingDate(timeZone)(
		setHours(accountToday(timeZone), AFTERNOON_HOUR),
	);
	const prefetches = new Map<string, { startedAt: number; stopRetrying: () => void }>();

	const prefetch = ({ name, query, variables }: DayQuery) => {
		const isOfToday = variables.startAt && dayOfQuery(variables) === accountDayRange(0).startAt;
		if (!isOfToday || Date.now() < afternoonStart) return;
		const tomorrowsQuery = { query, variables: { ...variables, ...accountDayRange(1) } };
		const key = dayQueryKey({ name, ...tomorrowsQuery });
		const lastPrefetch = prefetches.get(key);
		if (lastPrefetch && Date.now() - lastPrefetch.startedAt < PLAN_CURRENT_MS) return;
		lastPrefetch?.stopRetrying();
		const stopRetrying = retryQuery(async () => {
			const cachedPlan = client.readQuery(tomorrowsQuery);
			// Past the cache, which may hold the plan of this morning.
			const { data } = await client.query({ ...tomorrowsQuery, fetchPolicy: "network-only" });
			if (!lastPrefetch || isEqual(cachedPlan, data)) return;
			// A return to the app only repeats Home's query, which lacks the details of new visits.
			stopAll();
			// This one has just been answered.
			prefetches.set(key, { startedAt: Date.now(), stopRetrying });
			prefetchAll();
		});
		prefetches.set(key, { startedAt: Date.now(), stopRetrying });
	};
	const prefetchAll = () => {
		for (const dayQuery of dayQueries.values()) prefetch(dayQuery);
	};
	const stopAll = () => {
		for (const { stopRetrying } of prefetches.values()) stopRetrying();
		prefetches.clear();
	};
	prefetchAll();
	const timer = setTimeout(prefetchAll, Math.max(0, afternoonStart - Date.now()));
	const dayQuerySubscription = dayQueryLoaded.subscribe(prefetch);
	return () => {
		clearTimeout(timer);
		dayQuerySubscription.unsubscribe();
		stopAll();
	};
}
