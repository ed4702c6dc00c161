import { addDays } from "date-fns";
import isEqual from "fast-deep-equal";
import { RRule } from "rrule";
import { RecurrenceOptions } from "./options";
import { computeBasicRecurrence, convertWeekdayIntoRRuleDay } from "./rules";

/** What makes a rule repeat as it does from that day on, however it is written. */
function essenceOf(rule: string, day: Date) {
	// A series that lacks one of its days has a line for that too.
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

/** The choice that a stored rule stands for, of those offered for this day of the calendar. */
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

/** Two months hold every weekday, and every day of a month. */
const DAYS_TO_TRY = 62;

/** The choice that a stored rule stands for on the series' own day, for a task that was moved off it. */
export function choiceOfSeries(rule: string | null | undefined, day: Date): RecurrenceOptions {
	for (let days = 0; days < DAYS_TO_TRY; days++) {
		const choice = convertRRuleToRecurrenceOption(rule, addDays(day, days));
		if (choice !== RecurrenceOptions.Stored) return choice;
	}
	return RecurrenceOptions.Stored;
}
