import { tzOffset } from "@date-fns/tz";

const timePatterns: Partial<Record<string, string>> = {
	"%l:%M%p": "h:mm a",
	"%H.%M": "HH.mm",
	"%H:%M": "HH:mm",
	"%Hh%M": "HH'h'mm",
};

/** The date-fns pattern for the service's code of a time format. */
export const convertTimeFormat = (code?: string): string => timePatterns[code ?? ""] ?? "p";

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, "0");

/** "01:01:01" */
export const formatSecondsAsStopwatch = (seconds: number): string =>
	[seconds / 3600, (seconds / 60) % 60, seconds % 60].map(twoDigits).join(":");

export const getFormattedHoursAndMinutes = (minutes: number): [hours: string, minutes: string] => [
	twoDigits(minutes / 60),
	String(minutes % 60).padStart(2, "0"),
];

/** "01:30" */
export const timerDurationFormat = (minutes: number): string =>
	getFormattedHoursAndMinutes(minutes).join(":");

interface Appointment {
	__typename?: string;
	startAt?: string | null;
	endAt?: string | null;
}

/** When an appointment ends; null if it has no end. The service stores that as an end at its start. */
export const getAppointmentEnd = (appointment: Appointment): string | null => {
	const { startAt, endAt } = appointment;
	return startAt && endAt && Date.parse(endAt) > Date.parse(startAt) ? endAt : null;
};

/**
 * Whether an appointment takes place on a day. One that ended at midnight doesn't take place on the next day, although
 * the service returns it for both.
 */
export function takesPlaceOn(
	appointment: Appointment,
	day: { startAt: Date; endAt: Date },
): boolean {
	const { startAt } = appointment;
	if (!startAt) return true;
	const start = Date.parse(startAt);
	const end = Date.parse(getAppointmentEnd(appointment) ?? startAt);
	const startsBeforeDayEnds = start <= +day.endAt;
	const startsOnDayOrLater = start >= +day.startAt;
	const endsAfterDayStarts = end > +day.startAt;
	return startsBeforeDayEnds && (startsOnDayOrLater || endsAfterDayStarts);
}

/**
 * The minutes to add to a time on the phone's clock to reach the instant at which the account's clock shows the same
 * time. The result depends on `date`, because of daylight saving time.
 */
export const getOffsetInMinutesBetweenLocalAndAccountTimezone = (
	timeZone: string,
	date: Date = new Date(),
): number => -date.getTimezoneOffset() - tzOffset(timeZone, date);

export const getOffsetInSecondsBetweenLocalAndAccountTimezone = (
	timeZone: string,
	date?: Date,
): number => getOffsetInMinutesBetweenLocalAndAccountTimezone(timeZone, date) * 60;
