import type { JobCreateAttributes } from "../../core/arguments.generated";
import { nextDay } from "../../core/dates";
import type { Fields } from "../../core/types";
import { parseTimeOfDay } from "../VisitSchedule/schedule";
import { daysOfRule, lastDayOf } from "./recurrence";

/** The schedules of a new job's visits, in the given time zone and in the format for single visits. */
export function visitSchedulesOf(
	{ timeframe, scheduling }: JobCreateAttributes,
	timezone: string,
): Fields[] {
	const { createVisits, assignedTo, startTime, endTime, recurrence } = scheduling;
	if (!createVisits) return [];
	const { startAt: firstDay, durationValue, durationUnits } = timeframe;
	if (!firstDay) return [{ teamMemberIdsToAssign: assignedTo }];
	const days = recurrence
		? daysOfRule(recurrence, lastDayOf(firstDay, durationValue ?? 1, durationUnits ?? "DAYS"))
		: [firstDay];
	const start = startTime && parseTimeOfDay(startTime);
	const end = endTime && parseTimeOfDay(endTime);
	// A visit that ends at an earlier hour ends on the next day.
	const endsOnSameDay = start && end && end > start;
	return days.map((date) => ({
		startAt: { date, time: start, timezone },
		endAt: end && { date: endsOnSameDay ? date : nextDay(date), time: end, timezone },
		teamMemberIdsToAssign: assignedTo,
	}));
}
