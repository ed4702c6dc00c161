import { correctedNow } from "@/utils/network";
import { getAccountPermissions, getUserPermissions } from "@/utils/permissions";
import { arrivedResult } from "./arrivedResult";
import { askAboutHours, askAboutTimeAfterClockIn, askAboutTimeFrom } from "./askAboutHours";
import type { CheckResult } from "./checkWrite";
import { endOf } from "./mergeTaps";
import { findMissingHours } from "./missingHours";
import { isStartWrite, mayBePostponed } from "./timerTaps";
import {
	CLOCK_TOLERANCE_MS,
	findNewSpan,
	isOriginalTap,
	type TimesheetComparison,
	type TrackedEntry,
} from "./timesheetComparison";
import { latestTimeOf, nextCalls } from "./timesheetCorrections";

/** The service has nothing of the write, and nothing has to be corrected or asked first. */
const SEND_UNCHANGED: CheckResult = {};

/** Recognises the empty entries that earlier calls have added. */
function wasAddedByApp({ write, earlierResults }: TimesheetComparison) {
	const sentTexts = JSON.stringify([earlierResults, write.sending?.before]);
	return ({ id, startAt }: Pick<TrackedEntry, "id" | "startAt">): boolean => {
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
 */
export function compareTimesheet(comparison: TimesheetComparison): CheckResult {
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
	if (isWithinFutureEntry) return SEND_UNCHANGED;

	const missingHours = findMissingHours(comparison);
	const finishOrAsk = () =>
		askAboutHours(write, missingHours) ?? askAboutTimeAfterClockIn(comparison);
	const ownSpan = findNewSpan(spans, ownTap.time);
	if (!ownSpan) return finishOrAsk();

	const runningEntry = entries.find(({ ticking }) => ticking);
	const isNextChange =
		spans.find(({ entry }) => !entry) === ownSpan && ownTap.time >= latestTimeOf(entries);
	const isVisitRunning = ownSpan.activity === runningEntry?.visit?.id;
	const isUnchangedTap =
		isOriginalTap(write) && write.operation.variables.clockedIn !== (ownSpan.activity === null);
	const canSendAsTapped =
		isNextChange && !isVisitRunning && isUnchangedTap && !hasDeletedVisits && !missingHours;
	if (canSendAsTapped) return SEND_UNCHANGED;

	const { calls, isEdit } = nextCalls(entries, spans, wasAddedByApp(comparison));
	if (!calls.length) return finishOrAsk();
	// The service can't start a timer before another entry's end, so the running one couldn't be started again.
	const earliestStart = runningEntry ? latestTimeOf(entries) : latestExpectedEnd;
	const canAddEntries = entries.every((entry) => entry.ticking || endOf(entry) <= earliestStart);
	const { canEditTimers } = getUserPermissions(getAccountPermissions());
	if (!isEdit || (canAddEntries && canEditTimers)) return { calls };
	return isStartWrite(write) ? askAboutTimeFrom(comparison, ownTap) : arrivedResult(comparison);
}
