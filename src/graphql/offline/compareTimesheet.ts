import type { ApolloLink } from "@apollo/client";
import { correctedNow } from "@/utils/network";
import { getAccountPermissions, getUserPermissions } from "@/utils/permissions";
import { mutationResult } from "../links/payloads";
import type { CheckResult } from "./checkWrite";
import { decisionReasonIn } from "./decisionReasons";
import {
	clockedInSince,
	endOf,
	isLongEnough,
	mergeTaps,
	type Span,
	spanAt,
	type Tap,
	type Times,
} from "./mergeTaps";
import { isPickedEndTime } from "./pickedTimes";
import { storedWrites } from "./storedWrites";
import type { TrackedDayQuery } from "./timerCheck.generated";
import { isStartWrite, mayBePostponed, type TimerWrite, timerShownBefore } from "./timerTaps";
import { latestTimeOf, nextCalls } from "./timesheetCorrections";

type Entry = TrackedDayQuery["timeSheetEntries"]["nodes"][number];

/** Tolerance, since the clocks of the service and the phone may differ by seconds. */
const CLOCK_TOLERANCE_MS = 60_000;

/** A timer write, what the service has, and what it should have. */
interface Comparison {
	write: TimerWrite;
	/** This attempt's results, none of which has completed the write. */
	earlierResults: readonly ApolloLink.Result[];
	/** The service's entries. */
	entries: readonly Entry[];
	/** The taps of all waiting timer writes. */
	taps: readonly Tap[];
	/** This write's tap. */
	ownTap: Tap;
	/** The entries merged with the taps. */
	spans: readonly Span[];
	/** What time on a visit counts as. */
	activityOn(visitId?: string): string;
	hasDeletedVisits: boolean;
}

/** Whether the write is the original tap, and not a question about missing hours. */
const isOriginalTap = ({ context, operation }: TimerWrite): boolean =>
	!context.until && Object.values(operation.variables).includes(context.tempObjectCreatedAt);

const findNewSpan = (spans: readonly Span[], startAt: number) =>
	spans.find(({ start, entry }) => !entry && start === startAt);

/** The field of each type's mutation. */
const MUTATION_FIELDS = {
	ClockIn: "timeSheetClockIn",
	ClockOut: "timeSheetClockOut",
	StartVisit: "visitStartTimer",
	StopVisit: "visitStopTimer",
} satisfies Record<TimerWrite["context"]["objectType"], string>;

/** The write has arrived. Builds its result from the queried entries that it started and stopped. */
function arrivedResult({ entries, write: { context } }: Comparison): CheckResult {
	const tappedAt = Date.parse(context.tempObjectCreatedAt);
	const isAtTap = (time: number) => Math.abs(time - tappedAt) <= 1000;
	const withJob = (entry?: Entry) => (entry ? { ...entry, job: entry.job ?? null } : null);
	const startedTimer = withJob(entries.find(({ startAt }) => isAtTap(Date.parse(startAt))));
	// Leaving a place may stop several visits at the same moment, of which only one was running.
	const isOfSameVisit = ({ visit }: Entry) =>
		context.objectType !== "StopVisit" || visit?.id === context.visitId;
	const stoppedTimer = withJob(
		entries.find((entry) => !entry.ticking && isAtTap(endOf(entry)) && isOfSameVisit(entry)),
	);
	const timeSheetEntry = context.objectType === "ClockIn" ? startedTimer : stoppedTimer;
	const payload = { startedTimer, stoppedTimer, timeSheetEntry };
	return { result: mutationResult(MUTATION_FIELDS[context.objectType], payload) };
}

type MissingHours = Times & Partial<Pick<Span, "activity">>;

/** Asks whether these missing hours were worked. Undefined if they are too short or the user is already asked. */
function askAboutHours(
	{ context }: TimerWrite,
	hours: MissingHours | undefined,
): CheckResult | undefined {
	if (!hours || !isLongEnough(hours)) return;
	const tempObjectCreatedAt = new Date(hours.start).toISOString();
	const until = Number.isFinite(hours.end)
		? new Date(Math.min(hours.end, +correctedNow())).toISOString()
		: undefined;
	const isAlreadyAsked = storedWrites().some(
		([, other]) =>
			decisionReasonIn(other.refusal?.messages) &&
			other.context.tempObjectCreatedAt === tempObjectCreatedAt,
	);
	if (isAlreadyAsked) return;
	const tracked = hours.activity ?? undefined;
	return {
		decisionReason: "HOURS_MISSING",
		newContext: { ...context, tempObjectCreatedAt, until, tracked },
	};
}

/** Asks about the time from a tap to the next change on the timesheet. */
function askAboutTimeFrom(
	comparison: Comparison,
	{ time, activity }: Pick<Tap, "time" | "activity">,
): CheckResult {
	const { write, entries, taps } = comparison;
	const spans = mergeTaps(entries, [{ time, activity, onlyAfter: null }, ...taps]);
	return askAboutHours(write, findNewSpan(spans, time)) ?? arrivedResult(comparison);
}

const latestEnd = (spans: readonly Span[]) => Math.max(0, ...spans.map(({ end }) => end));

const findTrackedSpans = (spans: readonly Span[]) =>
	spans.filter(({ activity }) => activity !== null);

/** The hours that the phone shows as tracked, and that the service lacks. */
function findMissingHours(comparison: Comparison): MissingHours | undefined {
	const { write, earlierResults } = comparison;
	const mayHaveArrivedBefore = write.sending !== undefined && earlierResults.length === 0;
	if (!isOriginalTap(write) || mayHaveArrivedBefore) return;
	return findHoursBeforeTap(comparison) ?? findHoursSinceTap(comparison);
}

/** The phone showed a timer as running until this tap, but it had been stopped elsewhere. */
function findHoursBeforeTap(comparison: Comparison): MissingHours | undefined {
	const { write, ownTap, spans, activityOn } = comparison;
	const shownTimer = timerShownBefore(write);
	if (!shownTimer) return;
	const earlierSpans = findTrackedSpans(spans).filter(({ start }) => start < ownTap.time);
	const start = Math.max(Date.parse(shownTimer.startAt), latestEnd(earlierSpans));
	const hours = { start, end: ownTap.time, activity: activityOn(shownTimer.visit?.id) };
	return isLongEnough(hours) ? hours : undefined;
}

/** The phone shows a timer as running since this tap, but it had to give way to hours that the office has entered. */
function findHoursSinceTap(comparison: Comparison): MissingHours | undefined {
	const { write, taps, ownTap, spans } = comparison;
	const activity = write.operation.variables.clockedIn ? "" : ownTap.activity;
	const isLatestTap = taps.every(({ time }) => time <= ownTap.time);
	if (activity === null || !isLatestTap) return;
	const end = latestEnd(findTrackedSpans(spans));
	const isBetweenTapAndNow = end > ownTap.time && end <= +correctedNow();
	if (!isBetweenTapAndNow || !isPickedEndTime(end)) return;
	// A second later, since an entry that begins at a whole minute looks as if somebody had entered it.
	return { start: end + 1000, end: Number.POSITIVE_INFINITY, activity };
}

/**
 * If a clock-in arrives late, another phone didn't know of it. A visit that was stopped there left no time outside
 * visits running, so the user is asked about the time since.
 */
function askAboutTimeAfterClockIn(comparison: Comparison): CheckResult {
	const { write, taps, ownTap, spans } = comparison;
	const { objectType, until, tempObjectCreatedAt } = write.context;
	// Late: not sent yet, or replaced by corrections, which leave a text in `before`.
	const isLate = !write.sending || typeof write.sending.before === "string";
	const wasClockedIn =
		isOriginalTap(write) && clockedInSince(ownTap.time - CLOCK_TOLERANCE_MS, spans);
	if (objectType !== "ClockIn" || !isLate || wasClockedIn) return arrivedResult(comparison);
	const clockInEnd = Date.parse(until ?? tempObjectCreatedAt);
	// Time outside visits may start with this clock-in, or with another tap on this phone, such as a visit's stop.
	const isTimeOfTap = (startedAt: number) =>
		taps.some(({ time }) => Math.abs(startedAt - time) < 3000);
	const lastSpan = spans.find(
		({ end }) =>
			end > clockInEnd &&
			!isPickedEndTime(end) &&
			!spanAt(end + 3000, spans) &&
			isTimeOfTap(clockedInSince(end, spans)),
	);
	if (!lastSpan) return arrivedResult(comparison);
	return askAboutTimeFrom(comparison, { time: lastSpan.end, activity: "" });
}

/** Recognises the empty entries that earlier calls have added. */
function wasAddedByApp({ write, earlierResults }: Comparison) {
	const sentTexts = JSON.stringify([earlierResults, write.sending?.before]);
	return ({ id, startAt }: Pick<Entry, "id" | "startAt">): boolean => {
		if (sentTexts.includes(id)) return true;
		// If there was no result, entries are recognised by their start times, which some services round to whole
		// seconds.
		return !earlierResults.length && sentTexts.includes(startAt.replace(/(\.000)?Z$/, ""));
	};
}

/**
 * Compares a timer write with the service's entries. Each tap counts at its own time, however late it arrives:
 * `mergeTaps` merges the taps with the entries. The user is asked in two cases:
 *
 * - A start may have arrived, and the office may have moved it to a later time.
 * - The phone showed a timer as running that had been stopped elsewhere, or that had to give way to hours that the
 *   office has entered. The user may have gone home then.
 *
 * An empty result means that the write is sent unchanged.
 */
export function compareTimesheet(comparison: Comparison): CheckResult {
	const { write, entries, ownTap, spans, hasDeletedVisits } = comparison;
	if (mayBePostponed(write, entries)) return askAboutTimeFrom(comparison, ownTap);

	const latestExpectedEnd = +correctedNow() + CLOCK_TOLERANCE_MS;
	const isWithinFutureEntry = entries.some(
		(entry) =>
			!entry.ticking &&
			Date.parse(entry.startAt) <= ownTap.time &&
			endOf(entry) > latestExpectedEnd,
	);
	// The service refuses a timer's start within hours that were entered ahead. The write is sent to get that refusal.
	if (isWithinFutureEntry) return {};

	const missingHours = findMissingHours(comparison);
	const finishOrAsk = () =>
		askAboutHours(write, missingHours) ?? askAboutTimeAfterClockIn(comparison);
	const ownSpan = findNewSpan(spans, ownTap.time);
	if (!ownSpan) return finishOrAsk();

	const runningEntry = entries.find(({ ticking }) => ticking);
	const isLaterThanEntries =
		spans.find(({ entry }) => !entry) === ownSpan &&
		ownTap.time >= latestTimeOf(entries) &&
		ownSpan.activity !== runningEntry?.visit?.id;
	const isUnchangedTap =
		isOriginalTap(write) && write.operation.variables.clockedIn !== (ownSpan.activity === null);
	if (isLaterThanEntries && isUnchangedTap && !hasDeletedVisits && !missingHours) return {};

	const { calls, isEdit } = nextCalls(entries, spans, wasAddedByApp(comparison));
	if (!calls.length) return finishOrAsk();
	// The service can't start a timer before another entry's end, so the running one couldn't be started again.
	const earliestStart = runningEntry ? latestTimeOf(entries) : latestExpectedEnd;
	const canAddEntries = entries.every((entry) => entry.ticking || endOf(entry) <= earliestStart);
	const { canEditTimers } = getUserPermissions(getAccountPermissions());
	if (!isEdit || (canAddEntries && canEditTimers)) return { calls };
	return isStartWrite(write) ? askAboutTimeFrom(comparison, ownTap) : arrivedResult(comparison);
}
