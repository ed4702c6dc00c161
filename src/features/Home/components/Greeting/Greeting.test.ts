import { greetingAt } from "./Greeting";

test.each([
	[2, "goodEvening"],
	[3, "goodMorning"],
	[11, "goodMorning"],
	[12, "goodAfternoon"],
	[17, "goodAfternoon"],
	[18, "goodEvening"],
])("at %i o'clock it says %s", (hour, greeting) => {
	expect(greetingAt(hour)).toBe(greeting);
});
