import { correctedNow } from "@/utils/network";
import { isLongEnough, OUTSIDE_VISITS, type Span, type Times } from "./mergeTaps";
import { isPickedEndTime } from "./pickedTimes";
import { timerShownBefore } from "./timerTaps";
import { isOriginalTap, type TimesheetComparison } from "./timesheetComparison";

/** Hours that the phone has tracked, and that the service lacks. */
export type MissingHours = Times & Partial<Pick<Span, "activity">>;

const latestEnd = (spans: readonly Span[]) => Math.max(0, ...spans.map(({ end }) => end));

const findTrackedSpans = (spans: readonly Span[]) =>
	spans.filter(({ activity }) => activity !== null);

/** The hours that the phone shows as tracked, and that the service lacks. */
export function findMissingHours(comparison: TimesheetComparison): MissingHours | undefined {
	const { write, earlierResults } = comparison;
	const mayHaveArrivedBefore = write.sending !== undefined && earlierResults.length === 0;
	if (!isOriginalTap(write) || mayHaveArrivedBefore) return;
	return findHoursBeforeTap(comparison) ?? findHoursSinceTap(comparison);
}

/** The phone showed a timer as running until this tap, but it had been stopped elsewhere. */
function findHoursBeforeTap(comparison: TimesheetComparison): MissingHours | undefined {
	const { write, ownTap, spans, activityOn } = comparison;
	const shownTimer = timerShownBefore(write);
	if (!shownTimer) return;
	const earlierSpans = findTrackedSpans(spans).filter(({ start }) => start < ownTap.time);
	const start = Math.max(Date.parse(shownTimer.startAt), latestEnd(earlierSpans));
	const hours = { start, end: ownTap.time, activity: activityOn(shownTimer.visit?.id) };
	return isLongEnough(hours) ? hours : undefined;
}

/** The phone shows a timer as running since this tap, but it had to give way to hours that the office has entered. */
function findHoursSinceTap(comparison: TimesheetComparison): MissingHours | undefined {
	const { write, taps, ownTap, spans } = comparison;
	const activity = write.operation.variables.clockedIn ? OUTSIDE_VISITS : ownTap.activity;
	const isLatestTap = taps.every(({ time }) => time <= ownTap.time);
	if (activity === null || !isLatestTap) return;
	const end = latestEnd(findTrackedSpans(spans));
	const isBetweenTapAndNow = end > ownTap.time && end <= +correctedNow();
	if (!isBetweenTapAndNow || !isPickedEndTime(end)) return;
	// A second later, since an entry that begins at a whole minute looks as if somebody had entered it.
	return { start: end + 1000, end: Number.POSITIVE_INFINITY, activity };
}
