import { addDays } from "date-fns";
import isEqual from "fast-deep-equal";
import { RRule } from "rrule";
import { RecurrenceOptions } from "./options";
import { computeBasicRecurrence, startOf } from "./rules";

/**
 * Reads what decides on which days a rule repeats, so that rules written in different ways can be compared. There are
 * two results, since the rule's start may be one day in UTC and another on the phone. `day` replaces a missing start.
 */
function patternsOf(rule: string, day: Date) {
	// A series with a cancelled day has another line for that.
	const lines = rule.split("\n").filter((line) => /DTSTART|FREQ=/.test(line));
	const parsed = RRule.parseString(lines.join("\n"));
	const start = parsed.dtstart ?? startOf(day);
	return [start, startOf(start)].map((dtstart) => {
		const { options } = new RRule({ ...parsed, dtstart });
		const { freq, interval, count, until, bysetpos, bymonth, bymonthday, byweekday } = options;
		return { freq, interval, count, until, bysetpos, bymonth, bymonthday, byweekday };
	});
}

const choices = [
	RecurrenceOptions.Daily,
	RecurrenceOptions.Weekly,
	RecurrenceOptions.BiWeekly,
	RecurrenceOptions.Monthly,
];

/** The option that matches a stored rule, for a series on this calendar day. */
export function convertRRuleToRecurrenceOption(
	rule: string | null | undefined,
	day: Date,
): RecurrenceOptions {
	if (!rule) return RecurrenceOptions.DoesNotRepeat;
	const stored = patternsOf(rule, day);
	const choice = choices.find((option) => {
		const [written] = patternsOf(computeBasicRecurrence(day, option) ?? "", day);
		return stored.some((one) => isEqual(one, written));
	});
	return choice ?? RecurrenceOptions.Stored;
}

/** Two months contain every weekday and every day of the month. */
const DAYS_TO_TRY = 62;

/** The option that matches a stored rule on the series' own day, for a task that was moved to another day. */
export function choiceOfSeries(rule: string | null | undefined, day: Date): RecurrenceOptions {
	for (let days = 0; days < DAYS_TO_TRY; days++) {
		const choice = convertRRuleToRecurrenceOption(rule, addDays(day, days));
		if (choice !== RecurrenceOptions.Stored) return choice;
	}
	return RecurrenceOptions.Stored;
}
