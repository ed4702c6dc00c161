import { correctedNow } from "@/utils/network";
import { arrivedResult } from "./arrivedResult";
import type { CheckResult } from "./checkWrite";
import { decisionReasonIn } from "./decisionReasons";
import {
	clockedInSince,
	isLongEnough,
	mergeTaps,
	OUTSIDE_VISITS,
	ROUNDING_TOLERANCE_MS,
	spanAt,
	type Tap,
} from "./mergeTaps";
import type { MissingHours } from "./missingHours";
import { isPickedEndTime } from "./pickedTimes";
import { storedWrites } from "./storedWrites";
import type { TimerWrite } from "./timerTaps";
import {
	CLOCK_TOLERANCE_MS,
	findNewSpan,
	isOriginalTap,
	type TimesheetComparison,
} from "./timesheetComparison";

/* The user is asked about hours that may not have been worked. */

/** Asks whether these missing hours were worked. Undefined if they are too short or the user is already asked. */
export function askAboutHours(
	{ context }: TimerWrite,
	hours: MissingHours | undefined,
): CheckResult | undefined {
	if (!hours || !isLongEnough(hours)) return;
	const tempObjectCreatedAt = new Date(hours.start).toISOString();
	const until = Number.isFinite(hours.end)
		? new Date(Math.min(hours.end, +correctedNow())).toISOString()
		: undefined;
	const isAlreadyAsked = storedWrites().some(
		([, { refusal, context: otherContext }]) =>
			decisionReasonIn(refusal?.messages) !== undefined &&
			otherContext.tempObjectCreatedAt === tempObjectCreatedAt,
	);
	if (isAlreadyAsked) return;
	const tracked = hours.activity ?? undefined;
	return {
		decisionReason: "HOURS_MISSING",
		newContext: { ...context, tempObjectCreatedAt, until, tracked },
	};
}

/** Asks about the time from a tap to the next change on the timesheet. */
export function askAboutTimeFrom(
	comparison: TimesheetComparison,
	{ time, activity }: Pick<Tap, "time" | "activity">,
): CheckResult {
	const { write, entries, taps } = comparison;
	const spans = mergeTaps(entries, [{ time, activity, onlyAfter: null }, ...taps]);
	return askAboutHours(write, findNewSpan(spans, time)) ?? arrivedResult(comparison);
}

/**
 * If a clock-in arrives late, another phone didn't know of it. A visit that was stopped there left no time outside
 * visits running, so the user is asked about the time since.
 */
export function askAboutTimeAfterClockIn(comparison: TimesheetComparison): CheckResult {
	const { write, taps, ownTap, spans } = comparison;
	const { objectType, until, tempObjectCreatedAt } = write.context;
	// Late: not sent yet, or replaced by corrections, which leave a text in `before`.
	const isLate = !write.sending || typeof write.sending.before === "string";
	const wasClockedIn =
		isOriginalTap(write) && clockedInSince(ownTap.time - CLOCK_TOLERANCE_MS, spans) > 0;
	if (objectType !== "ClockIn" || !isLate || wasClockedIn) return arrivedResult(comparison);
	const clockInEnd = Date.parse(until ?? tempObjectCreatedAt);
	// Time outside visits may start with this clock-in, or with another tap on this phone, such as a visit's stop.
	const isTimeOfTap = (startedAt: number) =>
		taps.some(({ time }) => Math.abs(startedAt - time) < ROUNDING_TOLERANCE_MS);
	const lastSpan = spans.find(({ end }) => {
		if (end <= clockInEnd || isPickedEndTime(end)) return false;
		const isSomethingTrackedAfter = spanAt(end + ROUNDING_TOLERANCE_MS, spans) !== undefined;
		return !isSomethingTrackedAfter && isTimeOfTap(clockedInSince(end, spans));
	});
	if (!lastSpan) return arrivedResult(comparison);
	return askAboutTimeFrom(comparison, { time: lastSpan.end, activity: OUTSIDE_VISITS });
}
