import { computeBasicRecurrence, convertRRuleToRecurrenceOption, RecurrenceOptions } from ".";

const { Daily, Weekly, BiWeekly, Monthly, DoesNotRepeat, Stored } = RecurrenceOptions;
/** A Monday. */
const monday = new Date(2027, 0, 4);

test.each([Daily, Weekly, BiWeekly, Monthly, DoesNotRepeat])(
	"a rule written for the choice %s is read as that",
	(option) => {
		const rule = computeBasicRecurrence(monday, option);
		expect(convertRRuleToRecurrenceOption(rule, monday)).toBe(option);
	},
);

test.each([
	["the number of weeks is left out", "RRULE:FREQ=WEEKLY;BYDAY=MO", Weekly],
	[
		"one of its tasks was deleted",
		"DTSTART:20270104T070000Z\nRRULE:FREQ=WEEKLY;INTERVAL=1;BYDAY=MO\nEXDATE:20270111T070000Z",
		Weekly,
	],
	["it is for every third week", "RRULE:FREQ=WEEKLY;INTERVAL=3;BYDAY=MO", Stored],
	["it names three weekdays", "RRULE:FREQ=WEEKLY;BYDAY=MO,WE,FR", Stored],
	["this task was moved to another weekday", "RRULE:FREQ=WEEKLY;BYDAY=TH", Stored],
	[
		"this task of every second week was moved to another weekday",
		"DTSTART:20270101T070000Z\nRRULE:FREQ=WEEKLY;INTERVAL=2;WKST=SU",
		Stored,
	],
	["it is yearly", "RRULE:FREQ=YEARLY", Stored],
	["it ends", "RRULE:FREQ=DAILY;COUNT=5", Stored],
])("where %s", (_, rule, option) => {
	expect(convertRRuleToRecurrenceOption(rule, monday)).toBe(option);
});
