import {
	activityOf,
	type Entry,
	endOf,
	isLongEnough,
	OUTSIDE_VISITS,
	type Span,
	type Times,
} from "./mergeTaps";
import { hasPickedEnd } from "./pickedTimes";
import {
	addClockIn,
	addClockOut,
	addVisitStart,
	type Call,
	editEntryTimes,
	removeEntry,
} from "./timesheetCalls";

/*
 * The calls that correct a timesheet. The service has none that adds past hours. But a timer that starts and stops at
 * the same moment leaves an empty entry, whose times can then be edited.
 */

const toISOString = (time: number) => new Date(Math.round(time)).toISOString();

/** Starts a visit's timer, or the one for time outside visits. */
function startCall(activity: string, time: number): Call {
	const startAt = toISOString(time);
	return activity === OUTSIDE_VISITS
		? addClockIn({ startAt })
		: addVisitStart({ visitId: activity, startAt });
}

const stopCall = (time: number): Call => addClockOut({ stopAt: toISOString(time) });

/** Sets both times, since somebody else may be changing the entry at this moment. */
const editCall = ({ id }: Entry, start: number, duration: number): Call =>
	editEntryTimes({ entryId: id, input: { startAt: toISOString(start), duration } });

/** One second is taken off if the entry would otherwise look as if its times were picked. */
function durationInSeconds({ start, end }: Times): number {
	const seconds = Math.floor((end - start) / 1000);
	const looksPicked = seconds > 0 && hasPickedEnd(start, start + seconds * 1000);
	return looksPicked ? seconds - 1 : seconds;
}

const shortenCall = (entry: Entry, times: Times) =>
	editCall(entry, times.start, durationInSeconds(times));

/** Rounds the duration by starting later: with an earlier end, screens could show the minute before. */
function fillCall(entry: Entry, times: Times): Call {
	const duration = durationInSeconds(times);
	return editCall(entry, times.end - duration * 1000, duration);
}

const findRunningEntry = (entries: readonly Entry[]) => entries.find(({ ticking }) => ticking);

/** When the running timer started, or else when the last one ended. */
export function latestTimeOf(entries: readonly Entry[]): number {
	const runningEntry = findRunningEntry(entries);
	return runningEntry ? Date.parse(runningEntry.startAt) : Math.max(...entries.map(endOf));
}

interface Corrections {
	/** For one request. */
	calls: Call[];
	/** Whether they change entries, for which users need a permission. */
	isEdit?: boolean;
}

/**
 * Returns the next calls that bring the service's entries closer to these spans. Returns none if they match.
 * `wasAddedByApp` tells which empty entries were created by earlier calls.
 */
export function nextCalls(
	entries: readonly Entry[],
	spans: readonly Span[],
	wasAddedByApp: (entry: Entry) => boolean,
): Corrections {
	const newSpans = spans.filter(({ entry }) => !entry);
	const latestTime = latestTimeOf(entries);
	const latestSpans = newSpans.filter(({ start }) => start >= latestTime);
	if (latestSpans.length > 0) return { calls: callsLikeNewTaps(latestSpans, entries) };

	const emptyEntries = entries.filter(
		(entry) => !entry.ticking && !entry.finalDuration && wasAddedByApp(entry),
	);
	const missingSpans = newSpans.filter((span) => span.activity !== null && isLongEnough(span));
	const { filledEntries, spansWithoutEntry, unusedEntries } = assignEmptyEntries(
		missingSpans,
		emptyEntries,
	);
	if (spansWithoutEntry.length > 0)
		return { isEdit: true, calls: callsThatAddEmptyEntries(spansWithoutEntry, entries) };

	const shortenCalls = spans.flatMap(({ entry, start, end }) => {
		const ranOnPastEnd = entry && isLongEnough({ start: end, end: endOf(entry) });
		return ranOnPastEnd ? [shortenCall(entry, { start, end })] : [];
	});
	const fillCalls = filledEntries.map(({ entry, span }) => fillCall(entry, span));
	const editCalls = [...shortenCalls, ...fillCalls];
	if (editCalls.length === 0) return { isEdit: true, calls: [] };
	const removeCalls = unusedEntries.map(({ id }) => removeEntry({ entryId: id }));
	return { isEdit: true, calls: [...editCalls, ...removeCalls] };
}

/** For spans after all of the service's entries, which can be sent like taps made now. */
function callsLikeNewTaps(spans: readonly Span[], entries: readonly Entry[]): Call[] {
	const runningEntry = findRunningEntry(entries);
	return spans.flatMap(({ activity, start }) => {
		if (activity === null) return [stopCall(start)];
		// The service doesn't start a new entry for what is already running, so that is stopped first.
		const isRunningAlready = runningEntry && activity === activityOf(runningEntry);
		const call = startCall(activity, start);
		return isRunningAlready ? [stopCall(start), call] : [call];
	});
}

/** Finds an empty entry with the same activity for each missing span. */
function assignEmptyEntries(missingSpans: readonly Span[], emptyEntries: readonly Entry[]) {
	const filledEntries: { entry: Entry; span: Span }[] = [];
	const spansWithoutEntry: Span[] = [];
	let unusedEntries = emptyEntries;
	for (const span of missingSpans) {
		const entry = unusedEntries.find((unusedEntry) => activityOf(unusedEntry) === span.activity);
		if (entry) {
			filledEntries.push({ entry, span });
			unusedEntries = unusedEntries.filter((unusedEntry) => unusedEntry !== entry);
		} else {
			spansWithoutEntry.push(span);
		}
	}
	return { filledEntries, spansWithoutEntry, unusedEntries };
}

/** The running timer is stopped for them, and started again at its own start time. */
function callsThatAddEmptyEntries(spans: readonly Span[], entries: readonly Entry[]): Call[] {
	const runningEntry = findRunningEntry(entries);
	// If none runs, the empty entries come a second after the last end, since that is rounded.
	const addedAt = latestTimeOf(entries) + (runningEntry ? 0 : 1000);
	const addCalls = spans.flatMap(({ activity }) => [
		startCall(activity ?? OUTSIDE_VISITS, addedAt),
		stopCall(addedAt),
	]);
	if (!runningEntry) return addCalls;
	const restartCall = startCall(activityOf(runningEntry), addedAt);
	return [stopCall(addedAt), ...addCalls, restartCall];
}
