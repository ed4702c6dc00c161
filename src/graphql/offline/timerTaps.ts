import { resendDecisionReason } from "./decisionReasons";
import type { Tap } from "./mergeTaps";
import { type Clock, isTimer, type ShownTimer, type VisitTimer } from "./objectTypes";
import { isPickedTime } from "./pickedTimes";
import { type StoredWrite, storedWrites } from "./storedWrites";

export type TimerWrite = StoredWrite & { context: Clock | VisitTimer };

export const isWaitingTimer = (write: StoredWrite): write is TimerWrite =>
	!write.refusal && isTimer(write.context);

export const isStartWrite = ({ context }: TimerWrite): boolean =>
	context.objectType === "ClockIn" || context.objectType === "StartVisit";

/** The running timer that the phone showed before this tap. */
export function timerShownBefore({ context, optimisticResponse }: TimerWrite): ShownTimer | null {
	if ("shown" in context && context.shown) return context.shown;
	const [payload] = Object.values(optimisticResponse ?? {}) as Record<string, ShownTimer | null>[];
	return payload?.stoppedTimer ?? payload?.timeSheetEntry ?? null;
}

/** Whether this start may have arrived, and been moved to a later time by the office. */
export const mayBePostponed = (
	write: TimerWrite,
	entries: readonly { startAt: string }[],
): boolean =>
	isStartWrite(write) &&
	resendDecisionReason(write) !== undefined &&
	entries.some(
		({ startAt }) =>
			startAt > write.context.tempObjectCreatedAt && isPickedTime(Date.parse(startAt)),
	);

/** Whether a stop was made after this time, and waits. */
const hasLaterStop = (time: string): boolean =>
	storedWrites().some(([, { operation }]) => `${operation.variables.stopAt ?? ""}` > time);

/**
 * Converts a write to taps for `mergeTaps`. `activityOn` returns what a visit's time counts as.
 *
 * A write about missing hours that the user wants to add has two taps, one for the start and one for the end.
 */
export function tapsOf(
	write: TimerWrite,
	activityOn: (visitId?: string) => string,
): [Tap, ...Tap[]] {
	const { context, operation } = write;
	const { visitId, clockedIn } = operation.variables as { visitId?: string; clockedIn?: boolean };
	const { tempObjectCreatedAt, until, tracked } = context;
	const tappedAt = Date.parse(tempObjectCreatedAt);
	const startsTimer = isStartWrite(write);
	const shownTimer = timerShownBefore(write);
	const activity = activityOn(tracked ?? (startsTimer ? visitId : shownTimer?.visit?.id));
	const startTap = {
		time: tappedAt,
		activity,
		isAutomatic: "isAutomatic" in context && context.isAutomatic,
	};
	// If there is a later stop, that one decides whether the user is still clocked in.
	const isLastStop = !until || !hasLaterStop(until);
	// The phone knew that the user was clocked in when this timer started. A clock-out would have stopped the timer.
	const timerStartedAt = clockedIn && shownTimer ? Date.parse(shownTimer.startAt) : 0;
	const stopTap = {
		activity: null,
		knownClockInAt: isLastStop && clockedIn !== undefined ? timerStartedAt : undefined,
		clockedOutAt: "clockedOutAt" in context ? context.clockedOutAt : undefined,
		onlyAfter: startsTimer ? activity : visitId && activityOn(visitId),
	};
	if (!until) return [startsTimer ? startTap : { time: tappedAt, ...stopTap }];
	return [
		{ ...startTap, onlyAfter: null },
		// Half a millisecond earlier, since another entry may start at that moment.
		{ time: Date.parse(until) - 0.5, ...stopTap },
	];
}
