import { TZDate } from "@date-fns/tz";
import { addDays, addHours, differenceInCalendarDays, startOfDay } from "date-fns";
import { format } from "date-fns/format";
import { accountDay, toPresentableDate } from "@/utils/format";
import { onDay, type TimeRange } from "./timeRange";

/** The instants between which something takes several whole days. */
interface WholeDays {
	startAt: Date;
	endAt: Date;
}

/** A day of the calendar, held as the phone's midnight, and from when to when; without one nothing is planned. */
export interface ChosenSchedule extends TimeRange {
	startDate?: Date;
	/** What is stored of something that takes several days without a time: moved, it takes as many. */
	wholeDays?: WholeDays;
}

/** A draft from another time zone has its midnight, which may be the evening before on this phone. */
export const settleDay = <Schedule extends ChosenSchedule>(schedule: Schedule): Schedule =>
	schedule.startDate
		? { ...schedule, startDate: startOfDay(addHours(schedule.startDate, 12)) }
		: schedule;

/** As the service has it. */
interface StoredSchedule {
	startAt?: string | null;
	endAt?: string | null;
	allDay?: boolean | null;
}

export function readChosenSchedule(
	{ startAt, endAt, allDay }: StoredSchedule,
	timeZone: string,
): ChosenSchedule {
	const [start, end] = [startAt, endAt].map((at) => (at ? new Date(at) : undefined));
	const dayOf = (instant: Date | number) => startOfDay(toPresentableDate(timeZone)(instant));
	const startDate = start && dayOf(start);
	// Some end at the last midnight itself, which belongs to the day before.
	const hasDays = allDay && startDate && end && dayOf(+end - 1) > startDate;
	return {
		startDate,
		startTime: allDay ? undefined : start,
		endTime: allDay || !start ? undefined : end,
		wholeDays: hasDays ? { startAt: start, endAt: end } : undefined,
	};
}

/** As many whole days from the chosen one on; without an end for a single day. */
export function wholeDaysFrom(
	day: Date,
	wholeDays: WholeDays | undefined,
	timeZone: string,
): { startAt: Date; endAt?: Date } {
	const { startAt } = accountDay(timeZone, day);
	if (!wholeDays) return { startAt };
	const shown = toPresentableDate(timeZone);
	const days = differenceInCalendarDays(shown(wholeDays.endAt), shown(wholeDays.startAt));
	const lastDay = addDays(day, days);
	return { startAt, endAt: onDay(lastDay, wholeDays.endAt, timeZone) };
}

/** The same as the service takes it. Without a time it means the whole day, which is the picked one. */
export function toSchedulePoints(
	{ startDate, startTime, endTime, wholeDays }: ChosenSchedule,
	timezone: string,
) {
	if (!startDate) return {};
	const dayOf = (time: Date | number) => format(new TZDate(+time, timezone), "yyyy-MM-dd");
	const at = (time: Date) => ({
		date: dayOf(time),
		time: format(new TZDate(+time, timezone), "HH:mm"),
		timezone,
	});
	if (startTime) return { startAt: at(startTime), endAt: endTime && at(endTime) };
	const { endAt } = wholeDaysFrom(startDate, wholeDays, timezone);
	return {
		startAt: { date: format(startDate, "yyyy-MM-dd"), timezone },
		endAt: endAt && { date: dayOf(+endAt - 1), timezone },
	};
}
