import { activityOf, type Entry, endOf, isLongEnough, type Span, type Times } from "./mergeTaps";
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
const startCall = (visitId: string, at: number): Call =>
	visitId
		? addVisitStart({ visitId, startAt: toISOString(at) })
		: addClockIn({ startAt: toISOString(at) });
const stopCall = (at: number): Call => addClockOut({ stopAt: toISOString(at) });
/** Sets both times, since somebody else may be changing the entry at this moment. */
const editCall = ({ id }: Entry, start: number, duration: number): Call =>
	editEntryTimes({ entryId: id, input: { startAt: toISOString(start), duration } });
/** The duration in seconds. One second is taken off if the entry would otherwise look as if its times were picked. */
const secondsOf = ({ start, end }: Times) => {
	const seconds = Math.floor((end - start) / 1000);
	return seconds && hasPickedEnd(start, start + seconds * 1000) ? seconds - 1 : seconds;
};
const shortenCall = (entry: Entry, times: Times) => editCall(entry, times.start, secondsOf(times));
/** Rounds the duration by starting later: with an earlier end, screens could show the minute before. */
const fillCall = (entry: Entry, times: Times) =>
	editCall(entry, times.end - secondsOf(times) * 1000, secondsOf(times));

/** When the running timer started, or else when the last one ended. */
export function latestTimeOf(entries: readonly Entry[]): number {
	const running = entries.find(({ ticking }) => ticking);
	return running ? Date.parse(running.startAt) : Math.max(...entries.map(endOf));
}

/**
 * Returns the next calls that bring the service's entries closer to these spans, for one request. Returns none if
 * they match. `wasAddedByApp` tells which empty entries were created by earlier calls.
 */
export function nextCalls(
	entries: readonly Entry[],
	spans: readonly Span[],
	wasAddedByApp: (entry: Entry) => boolean,
) {
	const runningEntry = entries.find(({ ticking }) => ticking);
	const latestTime = latestTimeOf(entries);
	const newSpans = spans.filter(({ entry }) => !entry);

	// Spans after all of the service's entries can be sent like taps made now.
	const latestSpans = newSpans.filter(({ start }) => start >= latestTime);
	if (latestSpans.length)
		return {
			calls: latestSpans.flatMap(({ activity, start }) => {
				if (activity === null) return [stopCall(start)];
				// The service doesn't start a new entry for what is already running, so that is stopped first.
				const isRunningAlready = runningEntry && activity === activityOf(runningEntry);
				const call = startCall(activity, start);
				return isRunningAlready ? [stopCall(start), call] : [call];
			}),
		};

	const emptyEntries = entries.filter(
		(entry) => !entry.ticking && !entry.finalDuration && wasAddedByApp(entry),
	);
	const missingSpans = newSpans.filter((span) => span.activity !== null && isLongEnough(span));
	const spansWithEntries = missingSpans.map((span) => {
		const [entry] = emptyEntries.filter((one) => activityOf(one) === span.activity);
		if (entry) emptyEntries.splice(emptyEntries.indexOf(entry), 1);
		return { span, entry };
	});
	const spansWithoutEntry = spansWithEntries.filter(({ entry }) => !entry);
	if (spansWithoutEntry.length) {
		// The running timer is stopped and started again at its own start time. If none runs, the empty entries come a
		// second after the last end, since that is rounded.
		const addedAt = latestTime + (runningEntry ? 0 : 1000);
		const addCalls = spansWithoutEntry.flatMap(({ span }) => [
			startCall(span.activity ?? "", addedAt),
			stopCall(addedAt),
		]);
		return {
			isEdit: true,
			calls: runningEntry
				? [stopCall(addedAt), ...addCalls, startCall(activityOf(runningEntry) ?? "", addedAt)]
				: addCalls,
		};
	}
	const editCalls = [
		...spans.flatMap(({ entry, start, end }) =>
			entry && isLongEnough({ start: end, end: endOf(entry) })
				? [shortenCall(entry, { start, end })]
				: [],
		),
		...spansWithEntries.flatMap(({ span, entry }) => (entry ? [fillCall(entry, span)] : [])),
	];
	return {
		isEdit: true,
		calls: editCalls.length
			? [...editCalls, ...emptyEntries.map(({ id }) => removeEntry({ entryId: id }))]
			: [],
	};
}
