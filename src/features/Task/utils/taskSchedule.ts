import { startOfDay } from "date-fns";
import {
	type ChosenSchedule,
	getDefaultEndTime,
	moveWholeDays,
	readChosenSchedule,
} from "@/components/InputDateTime";
import {
	computeBasicRecurrence,
	convertRRuleToRecurrenceOption,
	RecurrenceOptions,
	readSeriesOption,
} from "@/components/RecurringScheduler";
import { toPresentableDate } from "@/utils/format";
import type { EditableTask } from "./editableTask";

/** A task's schedule as its forms hold it. Without a start time it takes the whole day. */
export interface TaskSchedule extends ChosenSchedule {
	recurrenceRule: RecurrenceOptions;
	/** The rule as the service stores it. */
	storedRule?: string;
}

/** The schedule as the service expects it. */
export interface TaskScheduleAttributes {
	startAt: string | null;
	endAt: string | null;
	allDay: boolean;
	/** A recurrence rule, null for none; absent if it stays as it is. */
	recurrenceRule?: string | null;
	/** Absent if the user wasn't asked. */
	editFuture?: boolean;
}

const toAccountDay = (instant: string | Date, timeZone: string) =>
	startOfDay(toPresentableDate(timeZone)(instant));

/** A new task's initial schedule: a free hour, a whole day, or nothing. */
export function getInitialScheduleValues(
	{ startTime, allDay }: { startTime?: Date | string; allDay?: boolean },
	timeZone: string,
): TaskSchedule {
	const recurrenceRule = RecurrenceOptions.DoesNotRepeat;
	if (!startTime) return { recurrenceRule };
	const start = new Date(startTime);
	const times = allDay ? {} : { startTime: start, endTime: getDefaultEndTime(start) };
	return { startDate: toAccountDay(start, timeZone), ...times, recurrenceRule };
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
	const schedule = readChosenSchedule({ startAt, endAt, allDay }, timeZone);
	const { startDate } = schedule;
	const rule = recurrenceSchedule?.calendarRule;
	return {
		...schedule,
		recurrenceRule: startDate
			? convertRRuleToRecurrenceOption(rule, startDate)
			: RecurrenceOptions.DoesNotRepeat,
		...(rule && { storedRule: rule }),
	};
}

/** Without the recurrence, which not every change sends. */
export function writeSchedule(
	{ startDate, startTime, endTime, wholeDays }: TaskSchedule,
	timeZone: string,
): TaskScheduleAttributes {
	if (!startDate) return { startAt: null, endAt: null, allDay: false };
	const { startAt, endAt } = startTime
		? { startAt: startTime, endAt: endTime ?? startTime }
		: moveWholeDays(startDate, wholeDays, timeZone);
	return {
		startAt: startAt.toISOString(),
		// Null, since the former end would stay if this were absent.
		endAt: endAt?.toISOString() ?? null,
		allDay: !startTime,
	};
}

/** Null for no recurrence, and for a rule that none of the options has: that one is never rewritten. */
export function writeRule({ startDate, recurrenceRule }: TaskSchedule): string | null {
	if (!startDate) return null;
	return computeBasicRecurrence(startDate, recurrenceRule) ?? null;
}

const isSameTime = (one: Date | undefined, other: Date | undefined): boolean =>
	one?.getTime() === other?.getTime();

interface ScheduleEdit {
	schedule: TaskSchedule;
	scheduleBefore: TaskSchedule;
	/** Whether all later tasks of the series change too. Undefined if the user wasn't asked. */
	editFuture: boolean | undefined;
	timeZone: string;
}

/**
 * What a change of the schedule sends. Day and times only if the user has changed them: the office may have moved the
 * task meanwhile, and all later tasks would get the unchanged ones. A rule only if the recurrence was changed, or the
 * day of all later tasks: each new rule plans the series anew.
 */
export function getScheduleChanges({
	schedule,
	scheduleBefore,
	editFuture,
	timeZone,
}: ScheduleEdit): Partial<TaskScheduleAttributes> {
	const isRuleChanged = schedule.recurrenceRule !== scheduleBefore.recurrenceRule;
	const isDayChanged = !isSameTime(schedule.startDate, scheduleBefore.startDate);
	const isMoved =
		isDayChanged ||
		!isSameTime(schedule.startTime, scheduleBefore.startTime) ||
		!isSameTime(schedule.endTime, scheduleBefore.endTime);
	const isSeriesMoved = editFuture === true && !isRuleChanged;
	const times = isMoved || isSeriesMoved ? writeSchedule(schedule, timeZone) : {};
	const { startDate, recurrenceRule, storedRule } = schedule;
	if (startDate && isRuleChanged)
		return { ...times, recurrenceRule: writeRule(schedule), editFuture: true };

	// A single task that was moved off the series' day matches none of the options.
	const isOffSeriesDay = recurrenceRule === RecurrenceOptions.Stored && !isMoved;
	const needsNewRule = isSeriesMoved && (isDayChanged || isOffSeriesDay);
	if (!startDate || !needsNewRule) return { ...times, editFuture };
	const newRule = computeBasicRecurrence(startDate, readSeriesOption(storedRule, startDate));
	return { ...times, ...(newRule && { recurrenceRule: newRule }), editFuture };
}
