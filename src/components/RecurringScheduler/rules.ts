import { endOfMonth, startOfDay } from "date-fns";
import { type ByWeekday, type Options, RRule } from "rrule";
import { BillingFrequencyEnum } from "@/graphql/enums";
import {
	DEFAULT_DURATION_UNIT,
	DEFAULT_DURATION_VALUE,
	DurationPeriod,
	RecurrenceOptions,
} from "./options";

/*
 * A day is a calendar date, stored as midnight in the phone's time zone. Rules are written in UTC, where that
 * may still be the day before: the rule would repeat on the wrong weekday.
 */

type DateParts = [year: number, month: number, day: number];
const getDateParts = (day: Date): DateParts => [day.getFullYear(), day.getMonth(), day.getDate()];

/** The later one of the day's midnights on the phone and in UTC. It has the same date in both. */
export const getRuleStart = (day: Date) =>
	new Date(Math.max(+startOfDay(day), Date.UTC(...getDateParts(day))));

/** The last minute of a day in UTC. */
const getRuleEnd = (day: Date) => {
	const [year, month, date] = getDateParts(day);
	return new Date(Date.UTC(year, month, date + 1, 0, -1));
};

const weekdays = [RRule.SU, RRule.MO, RRule.TU, RRule.WE, RRule.TH, RRule.FR, RRule.SA];
export const convertWeekdayIntoRRuleDay = (day: Date): ByWeekday | undefined =>
	weekdays[day.getDay()];

/** The parts of a rule for each option. */
function getPattern(start: Date, option: RecurrenceOptions): Partial<Options> | undefined {
	switch (option) {
		case RecurrenceOptions.Daily:
			return { freq: RRule.DAILY };
		case RecurrenceOptions.Weekly:
			return { freq: RRule.WEEKLY, interval: 1, byweekday: convertWeekdayIntoRRuleDay(start) };
		case RecurrenceOptions.BiWeekly:
			return { freq: RRule.WEEKLY, interval: 2, wkst: RRule.SU };
		case RecurrenceOptions.Monthly:
			return { freq: RRule.MONTHLY, bymonthday: start.getDate() };
		default:
			return undefined;
	}
}

/**
 * The recurrence rule of the visits for the service; undefined if they have none. `interval` replaces the
 * option's own, e.g. for every third week.
 */
export function computeBasicRecurrence(
	start: Date = new Date(),
	option: RecurrenceOptions = RecurrenceOptions.AsNeeded,
	interval?: number,
): string | undefined {
	const pattern = getPattern(start, option);
	if (!pattern) return undefined;
	const intervalOverride = interval ? { interval } : undefined;
	const dtstart = getRuleStart(start);
	return new RRule({ ...pattern, ...intervalOverride, dtstart }).toString();
}

/** The last day of a job that starts on `start`. If the month lacks that day, it moves into the next month. */
export function getLastDay(start: Date, value: number, unit: DurationPeriod): Date {
	const [year, month, day] = getDateParts(start);
	switch (unit) {
		case DurationPeriod.Days:
			return new Date(year, month, day + value - 1);
		case DurationPeriod.Weeks:
			return new Date(year, month, day + value * 7 - 1);
		case DurationPeriod.Months:
			return new Date(year, month + value, day - 1);
		case DurationPeriod.Years:
			return new Date(year + value, month, day - 1);
	}
}

/** The rule of an option, with an end, so that the visits can be counted. */
export function computeRecurrence(
	start: Date = new Date(),
	option: RecurrenceOptions = RecurrenceOptions.AsNeeded,
	durationValue: number = DEFAULT_DURATION_VALUE,
	durationUnit: DurationPeriod = DEFAULT_DURATION_UNIT,
): string | undefined {
	// A job's visits can't repeat daily.
	const pattern = option === RecurrenceOptions.Daily ? undefined : getPattern(start, option);
	if (!pattern) return undefined;
	const until = getRuleEnd(getLastDay(start, durationValue, durationUnit));
	return new RRule({ ...pattern, until, dtstart: getRuleStart(start) }).toString();
}

const lastDayOfMonth = { bymonthday: -1 };

/** The rule for invoicing a recurring job: on the last day of every month; undefined without periodic invoices. */
export function computeBasicInvoicingRecurrence(
	start: Date = new Date(),
	schedule?: BillingFrequencyEnum,
): string | undefined {
	if (schedule !== BillingFrequencyEnum.PERIODIC) return undefined;
	const dtstart = getRuleStart(endOfMonth(start));
	return new RRule({ freq: RRule.MONTHLY, ...lastDayOfMonth, dtstart }).toString();
}

/** The same with an end. `end` is the job's last day, whose month is still invoiced. */
export function computeInvoicingRecurrence(
	start: Date = new Date(),
	end: Date = start,
	schedule?: BillingFrequencyEnum,
): string | undefined {
	if (schedule !== BillingFrequencyEnum.PERIODIC) return undefined;
	const dtstart = getRuleStart(endOfMonth(start));
	const until = getRuleEnd(endOfMonth(end));
	return new RRule({ freq: RRule.MONTHLY, until, ...lastDayOfMonth, dtstart }).toString();
}
