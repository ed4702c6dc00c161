import { getFormattedDate } from "./getFormattedDate";

test.each([
	[
		"2024-03-05T09:00:00",
		"2024-03-06T01:00:00",
		false,
		undefined,
		"Mar 5, 9:00 AM - Mar 6, 1:00 AM",
	],
	["2024-03-05T00:00:00", "2024-03-05T23:59:00", true, "Every week", "Mar 5, All-day"],
	[
		"2024-03-05T09:00:00",
		"2024-03-05T10:30:00",
		false,
		"Every week",
		"Mar 5, 2024, 9:00 AM - 10:30 AM",
	],
])("an event from %s to %s, all day %s, %s", (start, end, allDay, repeats, text) => {
	expect(getFormattedDate(start, end, allDay, repeats).replaceAll("\u00a0", " ")).toBe(text);
});
