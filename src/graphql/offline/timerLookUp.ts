import { addDays } from "date-fns";
import { memoizedStartOfDayISOString, toPresentableDate } from "@/utils/format";
import { TIMESHEET_ENTRIES_QUERY } from "../documents/timeSheets";
import type { TimeSheetEntriesQuery } from "../documents/timeSheets.generated";
import type { LookUp, Question } from "./lookUp";
import type { Clock, Hours, VisitTimer } from "./objectTypes";
import type { StoredWrite } from "./storedWrites";

export type Entry = TimeSheetEntriesQuery["timeSheetEntries"]["nodes"][number];

/** An answer as the service gives it. */
export const payload = (field: string, members: object) => ({
	[field]: { __typename: `${field}Payload`, userErrors: [], ...members },
});

/** Asks for the signed-in person's entries of each day from one moment to another. */
export function daysBetween(
	{ timezone, canViewJobs }: Clock | VisitTimer | Hours,
	from: string,
	to: string,
): Question[] {
	const dayOf = (time: Date) => memoizedStartOfDayISOString(timezone, time);
	const days = new Set<string>();
	const last = toPresentableDate(timezone)(to);
	for (let day = toPresentableDate(timezone)(from); day < last; day = addDays(day, 1))
		days.add(dayOf(day));
	return [...days.add(dayOf(last))].map((activeOnDate) => ({
		query: TIMESHEET_ENTRIES_QUERY,
		variables: { activeOnDate, currentUserOnly: true, canViewJobs },
	}));
}

/** One that went past midnight is among those of both days. */
export const entriesOf = (days: readonly TimeSheetEntriesQuery[]): Entry[] => [
	...new Map(
		days.flatMap(({ timeSheetEntries }) =>
			timeSheetEntries.nodes.map((entry) => [entry.id, entry]),
		),
	).values(),
];

export interface TimeBefore {
	runningId?: string;
	runningSince?: string;
}

/** To the millisecond, or to the second where the service keeps no more: two taps may be that close. */
export const startedAt = (time = "") => {
	const start = Date.parse(time);
	return (entry: Entry) => [start, start - (start % 1000)].includes(Date.parse(entry.startAt));
};
const endedAt =
	(time = "") =>
	(entry: Entry) =>
		!entry.ticking &&
		// Durations are kept in whole seconds.
		Math.abs(Date.parse(entry.startAt) + entry.finalDuration * 1000 - Date.parse(time)) <= 1000;

/** With what the mutations tell of an entry beyond the day's list. */
const answered = (entry: Entry | undefined) =>
	entry && {
		...entry,
		job: entry.job ?? null,
		endAt: new Date(Date.parse(entry.startAt) + entry.finalDuration * 1000).toISOString(),
	};

/** The entry that a start made. */
const findStarted = (entries: readonly Entry[], startAt: string | undefined) =>
	answered(entries.find(startedAt(startAt)));

/** What has become of the clock that was to end; nothing while it runs. */
function findStopped(
	entries: readonly Entry[],
	stopAt = "",
	{ runningId }: Partial<TimeBefore> = {},
) {
	const isRunning = entries.some(
		({ ticking, startAt }) => ticking && Date.parse(startAt) < Date.parse(stopAt),
	);
	if (isRunning) return undefined;
	return answered(entries.find(endedAt(stopAt)) ?? entries.find(({ id }) => id === runningId));
}

type Variables = Record<string, string>;

const trackedTime = {
	ClockIn(entries: readonly Entry[], { startAt }: Variables) {
		const outsideVisits = entries.filter(({ visit }) => !visit);
		const timeSheetEntry = findStarted(outsideVisits, startAt);
		return timeSheetEntry && payload("timeSheetClockIn", { timeSheetEntry });
	},
	ClockOut(entries: readonly Entry[], { stopAt }: Variables, before?: TimeBefore) {
		const timeSheetEntry = findStopped(entries, stopAt, before);
		return timeSheetEntry && payload("timeSheetClockOut", { timeSheetEntry });
	},
	StartVisit(entries: readonly Entry[], { startAt, visitId }: Variables) {
		const ofVisit = entries.filter(({ visit }) => visit?.id === visitId);
		const startedTimer = findStarted(ofVisit, startAt);
		const stoppedTimer = answered(entries.find(endedAt(startAt))) ?? null;
		return startedTimer && payload("visitStartTimer", { startedTimer, stoppedTimer });
	},
	StopVisit(entries: readonly Entry[], { stopAt, visitId }: Variables, before?: TimeBefore) {
		const ofVisit = entries.filter(({ visit }) => visit?.id === visitId);
		const stoppedTimer = findStopped(ofVisit, stopAt, before);
		const resumed = entries.filter(({ visit }) => !visit).find(startedAt(stopAt));
		const startedTimer = answered(resumed) ?? null;
		return stoppedTimer && payload("visitStopTimer", { startedTimer, stoppedTimer });
	},
};

export function timerLookUp({ context, operation, sending }: StoredWrite): LookUp {
	const { objectType, tempObjectCreatedAt } = context as Clock | VisitTimer;
	const known = sending?.before as TimeBefore | undefined;
	// The office may have moved what ended after midnight to the evening before, and the other way round.
	const since = known?.runningSince ?? tempObjectCreatedAt;
	const isEarlier = since < tempObjectCreatedAt;
	return {
		questions: daysBetween(
			context as Clock | VisitTimer,
			isEarlier ? since : tempObjectCreatedAt,
			tempObjectCreatedAt,
		),
		read(...days: TimeSheetEntriesQuery[]) {
			const entries = entriesOf(days);
			const running = entries.find(({ ticking }) => ticking);
			const before: TimeBefore = known ?? {
				runningId: running?.id,
				runningSince: running?.startAt,
			};
			const variables = operation.variables as Variables;
			return { before, answer: sending && trackedTime[objectType](entries, variables, known) };
		},
	};
}
