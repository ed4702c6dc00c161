import { addDays } from "date-fns";
import { accountDay, accountToday } from "@/utils/format";
import { getAccountTimeZone } from "@/utils/permissions";

/** The variables that tell which day a query is about. Queries for a visit or a form have none of them. */
interface DayVariables {
	startAt?: string;
	endAt?: string;
	activeOnDate?: string;
	currentUserOnly?: boolean;
	cursor?: string;
}

/** The business's day that many days from today, as query variables. */
export function accountDayRange(daysAhead: number) {
	const timeZone = getAccountTimeZone();
	const { startAt, endAt } = accountDay(timeZone, addDays(accountToday(timeZone), daysAhead));
	return { startAt: startAt.toISOString(), endAt: endAt.toISOString() };
}

/**
 * The start of the day that a query is about, if that is yesterday, today or tomorrow. A visit or a form counts as
 * today's, since the user has just opened it.
 */
export function dayOfQuery(variables: DayVariables): string | undefined {
	const { startAt, endAt, activeOnDate, currentUserOnly, cursor } = variables;
	// Other users' time entries and further pages aren't part of the user's day.
	if (activeOnDate && (!currentUserOnly || cursor)) return;
	const isQueriedDay = (day: { startAt: string; endAt: string }) =>
		activeOnDate
			? day.startAt === activeOnDate
			: !startAt || (day.startAt === startAt && day.endAt === endAt);
	return [0, 1, -1].map(accountDayRange).find(isQueriedDay)?.startAt;
}
