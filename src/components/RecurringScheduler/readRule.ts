import { addDays } from "date-fns";
import isEqual from "fast-deep-equal";
import { RRule } from "rrule";
import { RecurrenceOptions } from "./options";
import { computeBasicRecurrence, startOf } from "./rules";

/**
 * How a rule repeats, whatever its notation. Without a start of its own, its series starts on that day. Other apps write
 * a start that is on another day in UTC than on the phone, so there is a result for each of both.
 */
function essencesOf(rule: string, day: Date) {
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
	const stored = essencesOf(rule, day);
	const choice = choices.find((option) => {
		const [written] = essencesOf(computeBasicRecurrence(day, option) ?? "", day);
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
