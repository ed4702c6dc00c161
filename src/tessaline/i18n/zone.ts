import { tzOffset } from "@date-fns/tz";

const minute = 60_000;

/** The zone's UTC offset at that instant; negative west of Greenwich. */
export function getTimeZoneOffsetInMinutes(timeZone: string | undefined, date: Date): number {
	const offset = tzOffset(timeZone, date);
	return Number.isNaN(offset) ? -date.getTimezoneOffset() : offset;
}

/** The local date and time of the zone at that instant, as the UTC fields of a date. */
export const toWallClock = (instant: Date, timeZone?: string): Date =>
	new Date(instant.getTime() + getTimeZoneOffsetInMinutes(timeZone, instant) * minute);

/**
 * The reverse of `toWallClock`, also on days when the clocks change. A time that daylight saving skips is moved one
 * hour forward: half past two becomes half past three.
 */
export function fromWallClock(wall: Date, timeZone?: string): Date {
	const atOffsetOf = (date: Date) =>
		new Date(wall.getTime() - getTimeZoneOffsetInMinutes(timeZone, date) * minute);
	const once = atOffsetOf(wall);
	const again = atOffsetOf(once);
	const isShown = +toWallClock(again, timeZone) === +wall;
	return isShown || again > once ? again : once;
}
