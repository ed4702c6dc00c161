import { tzOffset } from "@date-fns/tz";

const MINUTE_MS = 60_000;

/** The zone's UTC offset at that instant; negative west of Greenwich. */
export function getTimeZoneOffsetInMinutes(timeZone: string | undefined, date: Date): number {
	const offset = tzOffset(timeZone, date);
	return Number.isNaN(offset) ? -date.getTimezoneOffset() : offset;
}

/** The local date and time of the zone at that instant, as the UTC fields of a date. */
export const toWallClock = (instant: Date, timeZone?: string): Date =>
	new Date(instant.getTime() + getTimeZoneOffsetInMinutes(timeZone, instant) * MINUTE_MS);

/**
 * The reverse of `toWallClock`, also on days when the clocks change. A time that daylight saving skips is moved one
 * hour forward: half past two becomes half past three.
 */
export function fromWallClock(wallClock: Date, timeZone?: string): Date {
	const getInstantAtOffsetOf = (date: Date) =>
		new Date(wallClock.getTime() - getTimeZoneOffsetInMinutes(timeZone, date) * MINUTE_MS);
	const firstGuess = getInstantAtOffsetOf(wallClock);
	const secondGuess = getInstantAtOffsetOf(firstGuess);
	const isExact = toWallClock(secondGuess, timeZone).getTime() === wallClock.getTime();
	return isExact || secondGuess > firstGuess ? secondGuess : firstGuess;
}
