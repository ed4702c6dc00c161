import { UserError } from "../../core/errors";
import type { Records } from "../../core/records";
import type { Context, Fields, Row } from "../../core/types";

export const entriesOf = (userId: string, db: Records): Row[] =>
	db.where("TimeSheetEntry", "userId", userId);

export const findRunningTimer = (userId: string, db: Records): Row | undefined =>
	entriesOf(userId, db).find(({ ticking }) => ticking);

export const canManageTimes = ({ permissions }: Row): boolean =>
	Boolean(permissions.find(({ name }: Fields) => name === "timeSheetEntries")?.manage);

/** The user whose time is tracked: the caller, or another user if the caller may manage time sheets. */
export function trackedUserId({ userId }: Fields, { db, me }: Context): string {
	if (!userId || userId === me.id) return me.id;
	if (!canManageTimes(me)) throw new UserError("userId", "You can only track your own time");
	return db.getOrThrow("User", userId).id;
}

export function stopTimer(timer: Row, endAt: string, db: Records): Row {
	if (endAt < timer.startAt) throw new UserError("stopAt", "TIMER_ENDS_BEFORE_IT_STARTS");
	const finalDuration = Math.floor((Date.parse(endAt) - Date.parse(timer.startAt)) / 1000);
	return db.update(timer, { endAt, finalDuration, ticking: false });
}

interface Timer {
	userId: string;
	startAt: string;
	visitId?: string;
}

export function startTimer({ userId, startAt, visitId }: Timer, db: Records): Row {
	const endsAfterStart = (entry: Row) => Boolean(entry.endAt) && entry.endAt > startAt;
	if (entriesOf(userId, db).some(endsAfterStart))
		throw new UserError("startAt", "TIMER_STARTS_BEFORE_LAST_ENTRY_ENDS");
	return db.create("TimeSheetEntry", {
		userId,
		visitId: visitId ?? null,
		startAt,
		endAt: null,
		finalDuration: 0,
		ticking: true,
		approved: false,
		createdAt: startAt,
	});
}

/** Starts a timer. A user has only one, so a running one is stopped. */
export function switchTimer(timer: Timer, db: Records) {
	const runningTimer = findRunningTimer(timer.userId, db);
	if (runningTimer && timer.startAt < runningTimer.startAt)
		throw new UserError("startAt", "TIMER_STARTS_BEFORE_LAST_ENTRY_ENDS");
	const stoppedTimer = runningTimer && stopTimer(runningTimer, timer.startAt, db);
	return { stoppedTimer, startedTimer: startTimer(timer, db) };
}
