import { startOfDay } from "date-fns";
import { format } from "date-fns/format";
import { getDefaultEndTime } from "@/components/InputDateTime";
import {
	computeBasicRecurrence,
	convertRRuleToRecurrenceOption,
	RecurrenceOptions,
} from "@/components/RecurringScheduler";
import { toOutgoingDate, toPresentableDate } from "@/utils/format";
import type { EditableTask } from "./editableTask";

/** When a task takes place, as its forms hold it. */
export interface TaskSchedule {
	/** A day of the calendar, held as the phone's midnight; without one the task isn't scheduled. */
	startDate?: Date;
	/** Instants, read on the account's clock. Without both the task takes the whole day. */
	startTime?: Date;
	endTime?: Date;
	recurrenceRule: RecurrenceOptions;
}

/** The same as the service takes it. */
export interface TaskScheduleAttributes {
	startAt: string | null;
	endAt: string | null;
	allDay: boolean;
	/** A rule, null for none; left out where the repetition stays as it is. */
	recurrenceRule?: string | null;
	/** Left out where nobody was asked. */
	editFuture?: boolean;
}

const dayOf = (instant: string | Date, timeZone: string) =>
	startOfDay(toPresentableDate(timeZone)(instant));

/** What a new task starts from: a free hour of the schedule, a whole day, or nothing. */
export function getInitialScheduleValues(
	{ startTime, allDay }: { startTime?: Date | string; allDay?: boolean },
	timeZone: string,
): TaskSchedule {
	const recurrenceRule = RecurrenceOptions.DoesNotRepeat;
	if (!startTime) return { recurrenceRule };
	const start = new Date(startTime);
	const times = allDay ? {} : { startTime: start, endTime: getDefaultEndTime(start) };
	return { startDate: dayOf(start, timeZone), ...times, recurrenceRule };
}

export function readSchedule(
	{
		startAt,
		endAt,
		allDay,
		recurrenceSchedule,
	}: Partial<Pick<EditableTask, "startAt" | "endAt" | "allDay" | "recurrenceSchedule">>,
	timeZone: string,
): TaskSchedule {
	if (!startAt) return { recurrenceRule: RecurrenceOptions.DoesNotRepeat };
	const startDate = dayOf(startAt, timeZone);
	const times = allDay
		? {}
		: { startTime: new Date(startAt), endTime: endAt ? new Date(endAt) : undefined };
	return {
		startDate,
		...times,
		recurrenceRule: convertRRuleToRecurrenceOption(recurrenceSchedule?.calendarRule, startDate),
	};
}

/** Without the repetition, which not every change sends. */
export function writeSchedule(
	{ startDate, startTime, endTime }: TaskSchedule,
	timeZone: string,
): TaskScheduleAttributes {
	if (!startDate) return { startAt: null, endAt: null, allDay: false };
	const start = startTime ?? toOutgoingDate(timeZone)(startOfDay(startDate));
	return {
		startAt: start.toISOString(),
		// Left out, a task that was an hour long would end where it was.
		endAt: endTime?.toISOString() ?? null,
		allDay: !(startTime && endTime),
	};
}

/** A rule that no choice writes is never written anew. */
export const writeRule = ({ startDate, recurrenceRule }: TaskSchedule): string | null =>
	(startDate && computeBasicRecurrence(startDate, recurrenceRule)) ?? null;

const isSameDay = (one: Date | undefined, other: Date | undefined) =>
	(one && format(one, "yyyy-MM-dd")) === (other && format(other, "yyyy-MM-dd"));

/**
 * What a change of the schedule sends. A rule goes along only if the repetition was changed, or the day of
 * all later tasks: each new one plans the series anew.
 */
export function changeSchedule(
	schedule: TaskSchedule,
	before: TaskSchedule,
	editFuture: boolean | undefined,
	timeZone: string,
): TaskScheduleAttributes {
	const isRuleChanged = schedule.recurrenceRule !== before.recurrenceRule;
	const times = writeSchedule(schedule, timeZone);
	const { DoesNotRepeat, Stored } = RecurrenceOptions;
	const isDayChanged = !isSameDay(schedule.startDate, before.startDate);
	const movesRule =
		editFuture &&
		isDayChanged &&
		![DoesNotRepeat, Stored].some((it) => it === schedule.recurrenceRule);
	if (schedule.startDate && (isRuleChanged || movesRule))
		return {
			...times,
			recurrenceRule: writeRule(schedule),
			editFuture: isRuleChanged || editFuture,
		};
	return { ...times, editFuture };
}
