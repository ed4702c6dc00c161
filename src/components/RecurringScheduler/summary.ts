import { startOfDay } from "date-fns";
import { rrulestr } from "rrule";
import { convertDateToUTC } from "@/utils/format";

export interface DateSummaryValues {
	/** Calendar days, stored as midnight in the phone's time zone. */
	firstDate: Date;
	lastDate: Date;
	total: number;
}

/** More visits than any job has. Rules without an end stop here. */
const MAX_DATES = 10_000;

/** The days of a rule. Calculating them is slow, so call it only when the rule changes. */
export function getSummaryFromRRule(
	rule: string | null | undefined,
): DateSummaryValues | undefined {
	if (!rule) return undefined;
	const dates = rrulestr(rule).all((_, position) => position < MAX_DATES);
	const [first, last] = [dates[0], dates.at(-1)];
	if (!first || !last) return undefined;
	const dayOf = (date: Date) => startOfDay(convertDateToUTC(date));
	return { firstDate: dayOf(first), lastDate: dayOf(last), total: dates.length };
}
