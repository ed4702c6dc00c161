import type { DocumentNode } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { AppState } from "react-native";
import { merge } from "rxjs";
import { isAppInBackground } from "@/utils/appState";
import { waitUntilIdle } from "@/utils/idle";
import {
	isSameOwner,
	isTimeSheetQuery,
	readStoredDay,
	type StoredDayQuery,
	signedInOwner,
	writeStoredDay,
} from "@/utils/storage";
import { createInMemoryCache, isDayFetched } from "../cache";
import { storedWritesChanged } from "../offline/storedWrites";
import {
	type DayQuery,
	dayQueries,
	dayQueryKey,
	dayQueryLoaded,
	mutationCompleted,
} from "./dayQueries";
import { accountDayRange, dayOfQuery } from "./nearDays";
import { selectCopies } from "./selectCopies";

/** The maximum length of the stored text. A usual day needs a tenth of it. */
const MAX_TEXT_LENGTH = 1_000_000;
/** Collects results that arrive together, and lets the screens render first. */
const WRITE_DELAY_MS = 1000;
/** A longer copy is written less often: each write blocks a slow phone, and colleagues keep changing the day. */
const LONG_TEXT_LENGTH = 300_000;
const LONG_TEXT_WRITE_DELAY_MS = 20_000;

/**
 * Stores the service's data about the signed-in user's day on the phone, for a start without a network. Writes
 * that wait to be sent are stored separately. Returns a function that stops this.
 */
export function storeDay(): () => void {
	const owner = signedInOwner();
	const cache = createInMemoryCache();
	const storedDay = readStoredDay();
	const documents = { ...storedDay?.documents };
	const copies = new Map(storedDay?.copies.map((copy) => [dayQueryKey(copy), copy]));
	const watchedQueries = new Map<string, { query: DocumentNode; end: () => void }>();
	let timer: ReturnType<typeof setTimeout> | undefined;
	let hasChanged = false;
	let textLength = 0;

	const writeDay = () => {
		clearTimeout(timer);
		timer = undefined;
		if (!hasChanged || !isSameOwner(owner, signedInOwner())) return;
		hasChanged = false;
		const days = [0, 1, -1].map((ahead) => accountDayRange(ahead).startAt);
		for (const [key, { day }] of copies) if (!days.includes(day)) copies.delete(key);
		const texts = selectCopies([...copies.values()], days, MAX_TEXT_LENGTH);
		textLength = texts.reduce((sum, { length }) => sum + length, 0);
		writeStoredDay(documents, texts);
	};
	const changeCopy = (key: string, copy?: StoredDayQuery) => {
		if (copy) copies.set(key, copy);
		else copies.delete(key);
		hasChanged = true;
		timer ??= setTimeout(
			() => waitUntilIdle().then(writeDay),
			textLength > LONG_TEXT_LENGTH ? LONG_TEXT_WRITE_DELAY_MS : WRITE_DELAY_MS,
		);
	};

	const watchQuery = (dayQuery: DayQuery) => {
		const { name, query, variables, isCopy } = dayQuery;
		const key = dayQueryKey(dayQuery);
		const day = (isCopy && copies.get(key)?.day) || dayOfQuery(variables);
		const earlierWatch = watchedQueries.get(key);
		// A copy's document may come from an earlier version of the app, which requested fewer fields.
		if (!day || earlierWatch?.query === query) return;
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
				changeCopy(
					key,
					isIncomplete ? undefined : { name, variables, data, day, takenAt: Date.now() },
				);
			},
		});
		watchedQueries.set(key, { query, end });
	};
	// Visits and forms that were opened on an earlier day aren't part of this one. An open screen refetches its own.
	for (const [key, { variables, answeredOn }] of dayQueries) {
		const isOfOneDay = variables.startAt ?? variables.activeOnDate;
		if (!isOfOneDay && answeredOn !== accountDayRange(0).startAt) dayQueries.delete(key);
	}
	dayQueries.forEach(watchQuery);

	/** Removes time entries stored before this start and not fetched since. They lack timers started meanwhile. */
	const removeOldTimeEntries = () => {
		for (const [key, copy] of copies)
			if (isTimeSheetQuery(copy) && !watchedQueries.has(key)) changeCopy(key);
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
	const appStateListener = AppState.addEventListener(
		"change",
		() => isAppInBackground() && writeDay(),
	);
	return () => {
		clearTimeout(timer);
		appStateListener.remove();
		for (const subscription of subscriptions) subscription.unsubscribe();
		for (const { end } of watchedQueries.values()) end();
	};
}
