import { TZDate } from "@date-fns/tz";
import { addHours, startOfDay } from "date-fns";
import { format } from "date-fns/format";
import type { TimeRange } from "./timeRange";

/** A day of the calendar, held as the phone's midnight, and from when to when; without one nothing is planned. */
export interface ChosenSchedule extends TimeRange {
	startDate?: Date;
}

/** A draft from another time zone has its midnight, which may be the evening before on this phone. */
export const settleDay = <Schedule extends ChosenSchedule>(schedule: Schedule): Schedule =>
	schedule.startDate
		? { ...schedule, startDate: startOfDay(addHours(schedule.startDate, 12)) }
		: schedule;

/** The same as the service takes it. Without a time it means the whole day, which is the picked one. */
export function toSchedulePoints(
	{ startDate, startTime, endTime }: ChosenSchedule,
	timezone: string,
) {
	if (!startDate) return {};
	const at = (time: Date) => ({
		date: format(new TZDate(+time, timezone), "yyyy-MM-dd"),
		time: format(new TZDate(+time, timezone), "HH:mm"),
		timezone,
	});
	return {
		startAt: startTime ? at(startTime) : { date: format(startDate, "yyyy-MM-dd"), timezone },
		endAt: endTime && at(endTime),
	};
}
