import { tzOffset } from "@date-fns/tz";

const minute = 60_000;

/** How far the zone's clocks are from UTC at that instant; negative west of Greenwich. */
export function getTimeZoneOffsetInMinutes(timeZone: string | undefined, date: Date): number {
	const offset = tzOffset(timeZone, date);
	return Number.isNaN(offset) ? -date.getTimezoneOffset() : offset;
}

/** What the zone's calendars and clocks show at that instant, as the UTC parts of a date. */
export const toWallClock = (instant: Date, timeZone?: string): Date =>
	new Date(instant.getTime() + getTimeZoneOffsetInMinutes(timeZone, instant) * minute);

/**
 * The instant at which the zone shows the UTC parts of `wall`, also on days when its clocks change. An hour that
 * they leave out counts from the one before: half past two is half past three then.
 */
export function fromWallClock(wall: Date, timeZone?: string): Date {
	const atOffsetOf = (date: Date) =>
		new Date(wall.getTime() - getTimeZoneOffsetInMinutes(timeZone, date) * minute);
	const once = atOffsetOf(wall);
	const again = atOffsetOf(once);
	const isShown = +toWallClock(again, timeZone) === +wall;
	return isShown || again > once ? again : once;
}
