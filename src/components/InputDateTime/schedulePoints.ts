import { TZDate } from "@date-fns/tz";
import { addDays, addHours, differenceInCalendarDays, startOfDay } from "date-fns";
import { format } from "date-fns/format";
import { accountDay, getAppointmentEnd, toPresentableDate } from "@/utils/format";
import { isLongerThanOneDay, noTimes, sameTimeOnDay, type TimeRange } from "./timeRange";

/** The start and end of something that takes several whole days. */
interface WholeDays {
	startAt: Date;
	endAt: Date;
}

/** A calendar day, stored as midnight in the phone's time zone, with its times. Without a day, nothing is scheduled. */
export interface ChosenSchedule extends TimeRange {
	startDate?: Date;
	/** The stored dates of something that takes several whole days. If it is moved, it keeps its length. */
	wholeDays?: WholeDays;
}

/**
 * What changes when the user picks a day. The times move to it by themselves. Clearing the day also clears them, and the
 * number of whole days.
 */
export function changesForNewDay(startDate: Date | undefined): ChosenSchedule {
	if (startDate) return { startDate };
	return { startDate, ...noTimes, wholeDays: undefined };
}

/** A draft from another time zone has midnight there, which may be the evening before on this phone. */
export function withLocalStartDate<Schedule extends ChosenSchedule>(schedule: Schedule): Schedule {
	const { startDate } = schedule;
	if (!startDate) return schedule;
	const noon = addHours(startDate, 12);
	return { ...schedule, startDate: startOfDay(noon) };
}

/** The service's format. */
interface StoredSchedule {
	startAt?: string | null;
	endAt?: string | null;
	allDay?: boolean | null;
}

export function readChosenSchedule(
	storedSchedule: StoredSchedule,
	timeZone: string,
): ChosenSchedule {
	const storedEnd = getAppointmentEnd(storedSchedule);
	const start = storedSchedule.startAt ? new Date(storedSchedule.startAt) : undefined;
	const end = storedEnd ? new Date(storedEnd) : undefined;
	const toLocalDay = (instant: Date | number) => startOfDay(toPresentableDate(timeZone)(instant));
	const startDate = start && toLocalDay(start);
	if (!storedSchedule.allDay)
		return { startDate, startTime: start, endTime: end, wholeDays: undefined };

	// Some end exactly at midnight, which belongs to the day before.
	const hasSeveralDays = startDate && end && toLocalDay(+end - 1) > startDate;
	return {
		startDate,
		startTime: undefined,
		endTime: undefined,
		wholeDays: hasSeveralDays ? { startAt: start, endAt: end } : undefined,
	};
}

/** The same number of whole days from the selected day on; without an end for a single day. */
export function moveWholeDays(
	day: Date,
	wholeDays: WholeDays | undefined,
	timeZone: string,
): { startAt: Date; endAt?: Date } {
	const { startAt } = accountDay(timeZone, day);
	if (!wholeDays) return { startAt };
	const toLocalDate = toPresentableDate(timeZone);
	const dayCount = differenceInCalendarDays(
		toLocalDate(wholeDays.endAt),
		toLocalDate(wholeDays.startAt),
	);
	const lastDay = addDays(day, dayCount);
	return { startAt, endAt: sameTimeOnDay(lastDay, wholeDays.endAt, timeZone) };
}

/** The user's change of the times. What takes several days goes on doing so, with times or without. */
export function changeTimes(
	scheduleBefore: ChosenSchedule,
	times: TimeRange,
	timeZone: string,
): ChosenSchedule {
	const { startDate, startTime, endTime, wholeDays } = scheduleBefore;
	const changedSchedule = { ...scheduleBefore, ...times };
	const toLocalDate = toPresentableDate(timeZone);

	const losesTimes = !times.startTime && isLongerThanOneDay(scheduleBefore, timeZone);
	if (losesTimes && startTime && endTime) {
		const { startAt } = accountDay(timeZone, toLocalDate(startTime));
		// An end at midnight belongs to the day before.
		const { endAt } = accountDay(timeZone, toLocalDate(+endTime - 1));
		return { ...changedSchedule, wholeDays: { startAt, endAt } };
	}

	const hadNoTimes = !startTime;
	if (hadNoTimes && times.endTime && startDate && wholeDays) {
		const { endAt = startDate } = moveWholeDays(startDate, wholeDays, timeZone);
		const lastDay = toLocalDate(+endAt - 1);
		return { ...changedSchedule, endTime: sameTimeOnDay(lastDay, times.endTime, timeZone) };
	}
	return changedSchedule;
}

/** Converts a schedule for the service. Without times, it takes the whole selected day. */
export function toSchedulePoints(
	{ startDate, startTime, endTime, wholeDays }: ChosenSchedule,
	timezone: string,
) {
	if (!startDate) return {};
	const formatDay = (time: Date | number) => format(new TZDate(+time, timezone), "yyyy-MM-dd");
	const toPoint = (time: Date) => ({
		date: formatDay(time),
		time: format(new TZDate(+time, timezone), "HH:mm"),
		timezone,
	});
	if (startTime) return { startAt: toPoint(startTime), endAt: endTime && toPoint(endTime) };
	const { endAt } = moveWholeDays(startDate, wholeDays, timezone);
	return {
		startAt: { date: format(startDate, "yyyy-MM-dd"), timezone },
		endAt: endAt && { date: formatDay(+endAt - 1), timezone },
	};
}
