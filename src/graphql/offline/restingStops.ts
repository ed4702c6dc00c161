import type { ApolloClient, Reference } from "@apollo/client";
import { dayAt } from "@/utils/format";
import { rightNow } from "@/utils/network";
import { createInMemoryCache, entriesAround } from "../cache";
import { TIMESHEET_ENTRIES_QUERY } from "../documents/timeSheets";
import { type Clock, isTimer, type VisitTimer } from "./objectTypes";
import { forgetWrite, getStoredWrite, keepWrite, sendAnew, storedWrites } from "./storedWrites";

/*
 * Whoever stops a clock may have begun another one on a phone that can't tell of it yet. A stop that has found nothing
 * to end rests here, and goes out once more when something new turns out to have run on past it.
 */

/** From Friday's last clock-out to Monday's first look. */
const REST = 3 * 24 * 60 * 60_000;

/** What the phone knows of that day and of today. */
const entriesSince = ({ tempObjectCreatedAt, timezone }: Clock | VisitTimer) =>
	[tempObjectCreatedAt, rightNow().toISOString()].flatMap((time) =>
		entriesAround({ cache: createInMemoryCache(), timezone }, time),
	);
const idsOf = (all: { ref: Reference }[]) => [...new Set(all.map(({ ref }) => ref.__ref))];

/** Ends a write that has changed nothing, or that its writer has given up. */
export function forgetOrRest(key: string): void {
	const write = getStoredWrite(key);
	const stopAt = write?.operation.variables.stopAt as string | undefined;
	// It has rested before, the phone showed nothing that it was to end, or the phone's clock was ahead.
	const isPast = stopAt && Date.parse(stopAt) <= +rightNow();
	if (!isPast || !write?.optimisticResponse || !isTimer(write.context)) return forgetWrite(key);
	const context = { ...write.context, tempObjectCreatedAt: stopAt, until: undefined };
	const sending = { at: stopAt, before: idsOf(entriesSince(context)) };
	const refusal = { messages: [], isRead: true };
	keepWrite(key, { ...write, context, sending, refusal, optimisticResponse: undefined });
}

const asked = new Set<string>();

/** The service has told of a day. That of the stop may be another one, which each run of the app asks for once. */
export function wakeStops(client: ApolloClient): void {
	for (const [key, write] of storedWrites()) {
		const { refusal, context, operation, sending } = write;
		if (!refusal?.isRead || !sending || !isTimer(context)) continue;
		const { tempObjectCreatedAt, timezone, canViewJobs } = context;
		if (!asked.has(key)) {
			asked.add(key);
			const activeOnDate = dayAt(timezone, tempObjectCreatedAt);
			const variables = { activeOnDate, currentUserOnly: true, canViewJobs };
			const question = { query: TIMESHEET_ENTRIES_QUERY, variables };
			client.query({ ...question, fetchPolicy: "network-only" }).catch(() => asked.delete(key));
		}
		const known = sending.before as string[];
		const { visitId } = operation.variables;
		const at = Date.parse(tempObjectCreatedAt);
		const news = entriesSince(context).filter(({ ref }) => !known.includes(ref.__ref));
		const ranOn = news.some(
			({ startAt, endAt, ...entry }) =>
				Date.parse(startAt) < at && endAt > at + 60_000 && (!visitId || entry.visitId === visitId),
		);
		if (ranOn) sendAnew(key);
		else if (+rightNow() - at > REST) forgetWrite(key);
		else if (news.length)
			keepWrite(key, { ...write, sending: { ...sending, before: [...known, ...idsOf(news)] } });
	}
}
