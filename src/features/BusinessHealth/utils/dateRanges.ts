import { addDays, endOfDay, endOfWeek, formatISO, startOfDay, startOfWeek } from "date-fns";
import { useAccountContext } from "@/providers/Account";
import { accountDay } from "@/utils/format";

/** Whole days as the phone shows them: both ends by its clock, with its offset from UTC at that moment. */
export interface DateRange {
	after: string;
	before: string;
}

const toDateRange = (after: Date, before: Date): DateRange => ({
	after: formatISO(after),
	before: formatISO(before),
});

/** Whole days that end (negative `numDays`) or begin (positive) with `fromDate`. */
export function getDateRangeNDaysFromDay({
	numDays,
	fromDate,
}: {
	numDays: number;
	fromDate: Date;
}): DateRange {
	const otherDayCount = Math.max(0, Math.abs(numDays) - 1);
	return numDays < 0
		? toDateRange(startOfDay(addDays(fromDate, -otherDayCount)), endOfDay(fromDate))
		: toDateRange(startOfDay(fromDate), endOfDay(addDays(fromDate, otherDayCount)));
}

export function getCurrentWeekDateRange(startsOnMonday: boolean, today: Date): DateRange {
	const weekStartsOn = startsOnMonday ? 1 : 0;
	return toDateRange(startOfWeek(today, { weekStartsOn }), endOfWeek(today, { weekStartsOn }));
}

/** The same days in the account's time zone, by which the service counts. */
export function useAccountDateRange({ after, before }: DateRange): DateRange {
	const timeZone = useAccountContext().account.timezone.name;
	return toDateRange(
		accountDay(timeZone, new Date(after)).startAt,
		accountDay(timeZone, new Date(before)).endAt,
	);
}
