import { startOfDay } from "date-fns";
import { rrulestr } from "rrule";
import { convertDateToUTC } from "@/utils/format";

export interface DateSummaryValues {
	/** Days of the calendar, held as the phone's midnight. */
	firstDate: Date;
	lastDate: Date;
	total: number;
}

/** More than any job has; a rule without an end stops here. */
const MOST = 10_000;

/** The days that a rule stands for. Expanding it takes a while: do it only when its text changes. */
export function getSummaryFromRRule(
	rule: string | null | undefined,
): DateSummaryValues | undefined {
	if (!rule) return undefined;
	const dates = rrulestr(rule).all((_, position) => position < MOST);
	const [first, last] = [dates[0], dates.at(-1)];
	if (!first || !last) return undefined;
	const dayOf = (date: Date) => startOfDay(convertDateToUTC(date));
	return { firstDate: dayOf(first), lastDate: dayOf(last), total: dates.length };
}
