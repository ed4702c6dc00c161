import type { DocumentNode } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { AppState } from "react-native";
import { merge } from "rxjs";
import { isAppInBackground } from "@/utils/appState";
import { isTimeSheetQuery } from "@/utils/storage";
import { createInMemoryCache, isDayFetched } from "../cache";
import { storedWritesChanged } from "../offline/storedWrites";
import { openDayCopies } from "./dayCopies";
import {
	type DayQuery,
	dayQueries,
	dayQueryKey,
	dayQueryLoaded,
	mutationCompleted,
} from "./dayQueries";
import { accountDayRange, dayOfQuery } from "./nearDays";

/** Visits and forms that were opened on an earlier day aren't part of this one. An open screen refetches its own. */
function forgetQueriesOfEarlierDays(): void {
	const today = accountDayRange(0).startAt;
	for (const [key, { variables, answeredOn }] of dayQueries) {
		const isOfOneDay = variables.startAt ?? variables.activeOnDate;
		if (!isOfOneDay && answeredOn !== today) dayQueries.delete(key);
	}
}

/**
 * Stores the service's data about the signed-in user's day on the phone, for a start without a network. Writes
 * that wait to be sent are stored separately. Returns a function that stops this.
 */
export function storeDay(): () => void {
	const cache = createInMemoryCache();
	const { documents, copies, setCopy, removeCopy, writeDay, cancelWrite } = openDayCopies();
	const watchedQueries = new Map<string, { query: DocumentNode; end: () => void }>();

	const watchQuery = (dayQuery: DayQuery) => {
		const { name, query, variables, isCopy } = dayQuery;
		const key = dayQueryKey(dayQuery);
		const dayOfCopy = isCopy ? copies.get(key)?.day : undefined;
		const day = dayOfCopy || dayOfQuery(variables);
		const earlierWatch = watchedQueries.get(key);
		if (!day || earlierWatch?.query === query) return;
		// The query of a restored copy may be that of an earlier app version, which requested fewer fields.
		earlierWatch?.end();
		if (!isCopy) documents[name] = print(query);
		const end = cache.watch<Record<string, unknown>>({
			query,
			variables,
			optimistic: false,
			returnPartialData: true,
			immediate: true,
			callback({ complete, result: data }) {
				if (!complete || !data) return;
				const timeEntries = isTimeSheetQuery(dayQuery) && data.timeSheetEntries;
				// The list only holds entries made on this phone, since the service hasn't answered about this day yet.
				const isIncomplete =
					timeEntries && !isDayFetched(timeEntries as Parameters<typeof isDayFetched>[0]);
				if (isIncomplete) removeCopy(key);
				else setCopy(key, { name, variables, data, day, takenAt: Date.now() });
			},
		});
		watchedQueries.set(key, { query, end });
	};
	forgetQueriesOfEarlierDays();
	dayQueries.forEach(watchQuery);

	/** Removes time entries stored before this start and not fetched since. They lack timers started meanwhile. */
	const removeOldTimeEntries = () => {
		for (const [key, copy] of copies)
			if (isTimeSheetQuery(copy) && !watchedQueries.has(key)) removeCopy(key);
	};

	const subscriptions = [
		dayQueryLoaded.subscribe(watchQuery),
		// Written at once. Otherwise the next start could offer "Clock In" to a user who is clocked in.
		merge(storedWritesChanged, mutationCompleted).subscribe(() => {
			removeOldTimeEntries();
			setTimeout(writeDay);
		}),
	];
	// Phones may end apps in the background.
	const appStateListener = AppState.addEventListener("change", () => {
		if (isAppInBackground()) writeDay();
	});
	return () => {
		cancelWrite();
		appStateListener.remove();
		for (const subscription of subscriptions) subscription.unsubscribe();
		for (const { end } of watchedQueries.values()) end();
	};
}
