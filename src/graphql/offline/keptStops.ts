import type { ApolloClient, Reference } from "@apollo/client";
import { getDayKey } from "@/utils/format";
import { correctedNow } from "@/utils/network";
import { createInMemoryCache, entriesAround } from "../cache";
import { TIMESHEET_ENTRIES_QUERY } from "../documents/timeSheets";
import { type Clock, isTimer, type VisitTimer } from "./objectTypes";
import { deleteWrite, getStoredWrite, resendWrite, storedWrites, storeWrite } from "./storedWrites";

/*
 * A user may stop a timer that was started on another phone, which is still offline. Such a stop finds nothing to
 * end. It is kept here, and sent again if the service later has an entry that ran on past it.
 */

/** How long a stop is kept: from Friday's last clock-out until Monday morning. */
const STOP_KEPT_MS = 3 * 24 * 60 * 60_000;
/** An entry that ended later than this after the stop has run on past it. */
const STOP_TOLERANCE_MS = 60_000;

/** The time entries that the phone knows of the write's day and of today. */
const entriesOfStopAndToday = ({ tempObjectCreatedAt, timezone }: Clock | VisitTimer) =>
	[tempObjectCreatedAt, correctedNow().toISOString()].flatMap((time) =>
		entriesAround({ cache: createInMemoryCache(), timezone }, time),
	);

const cacheIdsOf = (entries: { ref: Reference }[]) => [
	...new Set(entries.map(({ ref }) => ref.__ref)),
];

/**
 * Removes a write that changed nothing or that the user has given up. A stop that found nothing to end is kept
 * instead, for `resendKeptStops`.
 */
export function deleteOrKeepStop(key: string): void {
	const write = getStoredWrite(key);
	const stopAt = write?.operation.variables.stopAt as string | undefined;
	// If the phone's clock was ahead, the stop lies in the future, and is of no use.
	const isPast = stopAt && Date.parse(stopAt) <= +correctedNow();
	// The optimistic response is absent if the phone showed no timer to end, and if the stop was kept before.
	if (!isPast || !write?.optimisticResponse || !isTimer(write.context)) {
		deleteWrite(key);
		return;
	}
	const context = { ...write.context, tempObjectCreatedAt: stopAt, until: undefined };
	const sending = { at: stopAt, before: cacheIdsOf(entriesOfStopAndToday(context)) };
	const refusal = { messages: [], isRead: true };
	storeWrite(key, { ...write, context, sending, refusal, optimisticResponse: undefined });
}

const stopsWithFetchedDay = new Set<string>();

/** Fetches the entries of a stop's own day, once per run of the app. */
function fetchDayOnce(client: ApolloClient, stopKey: string, context: Clock | VisitTimer): void {
	if (stopsWithFetchedDay.has(stopKey)) return;
	stopsWithFetchedDay.add(stopKey);
	const { tempObjectCreatedAt, timezone, canViewJobs } = context;
	const activeOnDate = getDayKey(timezone, tempObjectCreatedAt);
	const variables = { activeOnDate, currentUserOnly: true, canViewJobs };
	client
		.query({ query: TIMESHEET_ENTRIES_QUERY, variables, fetchPolicy: "network-only" })
		.catch(() => stopsWithFetchedDay.delete(stopKey));
}

/**
 * Sends a kept stop again if there is now a timer that it would end. Called when the service has answered with a
 * day's entries.
 */
export function resendKeptStops(client: ApolloClient): void {
	for (const [key, write] of storedWrites()) {
		const { refusal, context, operation, sending } = write;
		if (!refusal?.isRead || !sending || !isTimer(context)) continue;
		fetchDayOnce(client, key, context);
		const knownEntryIds = sending.before as string[];
		const { visitId } = operation.variables;
		const stoppedAt = Date.parse(context.tempObjectCreatedAt);
		const newEntries = entriesOfStopAndToday(context).filter(
			({ ref }) => !knownEntryIds.includes(ref.__ref),
		);
		const ranOnPastStop = newEntries.some((entry) => {
			const isOfStoppedTimer = !visitId || entry.visitId === visitId;
			const wasRunningAtStop = Date.parse(entry.startAt) < stoppedAt;
			return isOfStoppedTimer && wasRunningAtStop && entry.endAt > stoppedAt + STOP_TOLERANCE_MS;
		});
		if (ranOnPastStop) resendWrite(key);
		else if (+correctedNow() - stoppedAt > STOP_KEPT_MS) deleteWrite(key);
		else if (newEntries.length > 0) {
			const before = [...knownEntryIds, ...cacheIdsOf(newEntries)];
			storeWrite(key, { ...write, sending: { ...sending, before } });
		}
	}
}
