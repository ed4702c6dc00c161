import { tzOffset } from "@date-fns/tz";

const timePatterns: Partial<Record<string, string>> = {
	"%l:%M%p": "h:mm a",
	"%H.%M": "HH.mm",
	"%H:%M": "HH:mm",
	"%Hh%M": "HH'h'mm",
};

/** The date library's pattern for the time format that the service stores. */
export const convertTimeFormat = (code?: string): string => timePatterns[code ?? ""] ?? "p";

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, "0");

/** "01:01:01"; from 100 hours on, the last two digits of the hours. */
export const formatSecondsAsStopwatch = (seconds: number): string =>
	[seconds / 3600, (seconds / 60) % 60, seconds % 60]
		.map((part) => twoDigits(part).slice(-2))
		.join(":");

export const getFormattedHoursAndMinutes = (minutes: number): [hours: string, minutes: string] => [
	twoDigits(minutes / 60),
	String(minutes % 60).padStart(2, "0"),
];

/** "01:30" */
export const timerDurationFormat = (minutes: number): string =>
	getFormattedHoursAndMinutes(minutes).join(":");

/**
 * What to add to a time on the phone's clock to reach the instant at which the account's clock shows
 * the same. It changes with the seasons, so it is asked for the date in question.
 */
export const getOffsetInMinutesBetweenLocalAndAccountTimezone = (
	timeZone: string,
	date: Date = new Date(),
): number => -date.getTimezoneOffset() - tzOffset(timeZone, date);

export const getOffsetInSecondsBetweenLocalAndAccountTimezone = (
	timeZone: string,
	date?: Date,
): number => getOffsetInMinutesBetweenLocalAndAccountTimezone(timeZone, date) * 60;
