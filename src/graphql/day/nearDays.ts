import { addDays } from "date-fns";
import { accountDay, accountToday } from "@/utils/format";
import { getAccountTimeZone } from "@/utils/permissions";

/** What a question about a day names it by; one about a visit or a form names none. */
interface DayVariables {
	startAt?: string;
	endAt?: string;
	activeOnDate?: string;
	currentUserOnly?: boolean;
	cursor?: string;
}

/** The business's day that lies so many days ahead, as questions name it. */
export function nearDay(daysAhead: number) {
	const timeZone = getAccountTimeZone();
	const { startAt, endAt } = accountDay(timeZone, addDays(accountToday(timeZone), daysAhead));
	return { startAt: startAt.toISOString(), endAt: endAt.toISOString() };
}

/** The start of the near day that a question is about: today for a visit or a form, which somebody has just opened. */
export function dayOf(variables: DayVariables): string | undefined {
	const { startAt, endAt, activeOnDate, currentUserOnly, cursor } = variables;
	// Others' hours, and further pages, are no own day.
	if (activeOnDate && (!currentUserOnly || cursor)) return;
	const isIt = (day: { startAt: string; endAt: string }) =>
		activeOnDate
			? day.startAt === activeOnDate
			: !startAt || (day.startAt === startAt && day.endAt === endAt);
	return [0, 1, -1].map(nearDay).find(isIt)?.startAt;
}
