import { addDays } from "date-fns";
import isEqual from "fast-deep-equal";
import { RRule } from "rrule";
import { RecurrenceOptions } from "./options";
import { computeBasicRecurrence, convertWeekdayIntoRRuleDay } from "./rules";

/** The parts of a rule that determine how it repeats from that day on, whatever its notation. */
function essenceOf(rule: string, day: Date) {
	// A series with a cancelled day has another line for that.
	const line = rule.split("\n").find((one) => one.includes("FREQ=")) ?? "";
	const {
		dtstart: _,
		tzid: __,
		wkst: ___,
		interval = 1,
		byweekday,
		bymonthday,
		...rest
	} = RRule.parseString(line.replace(/^RRULE:/, ""));
	const weekdays = rest.freq === RRule.WEEKLY ? convertWeekdayIntoRRuleDay(day) : undefined;
	const monthday = rest.freq === RRule.MONTHLY ? day.getDate() : undefined;
	return {
		...rest,
		interval,
		weekdays: [byweekday ?? weekdays].flat().map(String),
		monthdays: [bymonthday ?? monthday].flat().map(String),
	};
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
	const stored = essenceOf(rule, day);
	const choice = choices.find((option) =>
		isEqual(essenceOf(computeBasicRecurrence(day, option) ?? "", day), stored),
	);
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
