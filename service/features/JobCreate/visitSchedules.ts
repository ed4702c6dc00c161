import { nextDay } from "../../core/dates";
import type { Fields } from "../../core/types";
import { parseTimeOfDay } from "../VisitSchedule/schedule";
import { daysOfRule, lastDayOf } from "./recurrence";

/** The schedules of a new job's visits, in the given time zone and in the format for single visits. */
export function visitSchedulesOf({ timeframe, scheduling }: Fields, timezone: string): Fields[] {
	const { createVisits, assignedTo, startTime, endTime, recurrence } = scheduling;
	if (!createVisits) return [];
	const { startAt: firstDay, durationValue = 1, durationUnits = "DAYS" } = timeframe;
	if (!firstDay) return [{ teamMemberIdsToAssign: assignedTo }];
	const days = recurrence
		? daysOfRule(recurrence, lastDayOf(firstDay, durationValue, durationUnits))
		: [firstDay];
	const start = startTime && parseTimeOfDay(startTime);
	const end = endTime && parseTimeOfDay(endTime);
	return days.map((date) => {
		// A visit that ends at an earlier hour ends on the next day.
		const endDate = end > start ? date : nextDay(date);
		return {
			startAt: { date, time: start, timezone },
			endAt: end && { date: endDate, time: end, timezone },
			teamMemberIdsToAssign: assignedTo,
		};
	});
}
