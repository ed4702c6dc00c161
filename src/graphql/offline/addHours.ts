import { gql, type TypedDocumentNode } from "@apollo/client";
import { rightNow } from "@/utils/network";
import { getAccountPermissions, getUserPermissions } from "@/utils/permissions";
import {
	CLOCKING_IN_MUTATION,
	CLOCKING_OUT_MUTATION,
	timeSheetEntryResult,
	VISIT_TIMER_START,
} from "../documents/timeSheets";
import type { TimeSheetEntriesQuery } from "../documents/timeSheets.generated";
import { TimesheetErrors } from "../enums";
import type { AddHoursMutation, AddHoursMutationVariables } from "./addHours.generated";
import type { LookUp, Question } from "./lookUp";
import type { Hours } from "./objectTypes";
import type { StoredWrite } from "./storedWrites";
import { daysBetween, type Entry, entriesOf, payload, startedAt } from "./timerLookUp";

/*
 * The service has no call that adds hours. Three do it together, all at one moment: what is missing begins, what ran
 * before begins again (or the clock stops), and the entry that this has made gets its true times.
 */

export const ADD_HOURS: TypedDocumentNode<AddHoursMutation, AddHoursMutationVariables> = gql`
	mutation AddHours($timeSheetEntryId: EncodedId!, $input: TimeSheetEntryEditInput!) {
		timeSheetEntryEdit(timeSheetEntryId: $timeSheetEntryId, input: $input) {
			userErrors {
				path
				message
			}
			timeSheetEntry {
				...timeSheetEntryResult
			}
		}
	}
	${timeSheetEntryResult}
`;

/** A clock that was pressed by mistake is nobody's working time. */
const WORTH_ADDING = 60_000;

/**
 * What no entry covers of the time from one moment to another, which may be still to come. Another device ended it by
 * what began there. Did something run at its beginning already, it is what follows on the last entry.
 */
function findGap(entries: readonly Entry[], from: number, until = Number.POSITIVE_INFINITY) {
	const spans = entries
		.map(({ startAt, finalDuration, ticking }) => {
			const start = Date.parse(startAt);
			return { start, end: ticking ? Number.POSITIVE_INFINITY : start + finalDuration * 1000 };
		})
		.filter(({ start, end }) => start < end);
	const isFree = !spans.some(({ start, end }) => start <= from && from < end);
	const later = spans.filter(({ start }) => start >= from).map(({ start }) => start);
	const ends = spans.filter(({ start }) => start < until).map(({ end }) => end + 1000);
	const gap = isFree
		? { from, to: Math.min(until, ...later) }
		: { from: Math.max(...ends), to: until };
	return gap.to - gap.from >= WORTH_ADDING ? { ...gap, isFree } : undefined;
}

/** How it was when the first step left. */
interface Begun {
	/** All steps are of that moment. */
	moment: string;
	/** What ran then: time on a visit, or outside. */
	ran?: { visitId?: string };
}

const begin = (startAt: string, visitId?: string) => ({
	query: visitId ? VISIT_TIMER_START : CLOCKING_IN_MUTATION,
	variables: { startAt, visitId },
});

/** By what the service has it shows how far the steps came. */
function nextStep(
	entries: readonly Entry[],
	visitId: string | undefined,
	input: { startAt: string; duration: number },
	{ moment, ran }: Begun,
): Question & { isLast?: boolean } {
	const made = entries.filter(startedAt(moment));
	const isOf = (visit?: string) => (entry?: Entry) => entry && entry.visit?.id === visit;
	const [added] = made
		.filter(({ ticking }) => !ticking)
		.filter(isOf(visitId))
		.sort((one, other) => one.finalDuration - other.finalDuration);
	const isAsBefore = !ran || made.some((entry) => entry !== added && isOf(ran.visitId)(entry));
	if (added)
		return isAsBefore
			? { query: ADD_HOURS, variables: { timeSheetEntryId: added.id, input }, isLast: true }
			: begin(moment, ran?.visitId);

	const running = entries.find(({ ticking }) => ticking);
	const isBegun = running && made.includes(running) && isOf(visitId)(running);
	const next = isBegun ? ran : { visitId };
	// The service doesn't begin anew what runs on a visit.
	const isSame = next?.visitId && isOf(next.visitId)(running);
	return next && !isSame
		? begin(moment, next.visitId)
		: { query: CLOCKING_OUT_MUTATION, variables: { stopAt: moment } };
}

export function addHoursLookUp({ context, sending }: StoredWrite): LookUp {
	const hours = context as Hours;
	const { tempObjectCreatedAt, until, visitId, isWanted } = hours;
	const known = sending?.before as (Begun & { left: string }) | undefined;
	const now = rightNow().toISOString();
	return {
		questions: daysBetween(hours, tempObjectCreatedAt, now),
		read(...days: TimeSheetEntriesQuery[]) {
			const entries = entriesOf(days);
			const end = until ? Date.parse(until) : undefined;
			const gap = findGap(entries, Date.parse(tempObjectCreatedAt), end);
			const tell = (members?: object) => ({
				answer: payload("timeSheetEntryEdit", { timeSheetEntry: null, ...members }),
			});
			if (!gap) return tell();
			// Somebody has entered time that is still to come: nothing can begin before it ends.
			const message = TimesheetErrors.TIMER_STARTS_BEFORE_LAST_ENTRY_ENDS;
			if (gap.from > Date.parse(now)) return tell({ userErrors: [{ path: [], message }] });

			// Without an end it runs on.
			const isOpen = gap.to === Number.POSITIVE_INFINITY;
			const startAt = new Date(gap.from).toISOString();
			// Whatever follows is another gap.
			const change = {
				...hours,
				tempObjectCreatedAt: startAt,
				until: isOpen ? undefined : new Date(gap.to).toISOString(),
			};
			const mayAdd = isOpen || getUserPermissions(getAccountPermissions()).canEditTimers;
			if (!isWanted || !gap.isFree || !mayAdd) return { doubt: "HOURS_MISSING", change };

			const running = entries.find(({ ticking }) => ticking);
			const begun: Begun = known ?? {
				moment: running && running.startAt > now ? running.startAt : now,
				ran: running && { visitId: running.visit?.id },
			};
			const duration = Math.floor((gap.to - gap.from) / 1000);
			// What is left of a second goes from the start, or it would seem to end a minute early.
			const input = {
				startAt: new Date(gap.to - (isOpen ? 0 : duration * 1000)).toISOString(),
				duration,
			};
			const step = isOpen
				? { ...begin(startAt, visitId), isLast: true }
				: nextStep(entries, visitId, input, begun);
			// Time outside visits may begin twice at that moment.
			const count = entries.filter(startedAt(begun.moment)).length;
			const left = JSON.stringify([step.variables, count]);
			const isNext = known && left !== known.left;
			return { before: { ...begun, left }, change, step: { ...step, isNext } };
		},
	};
}
