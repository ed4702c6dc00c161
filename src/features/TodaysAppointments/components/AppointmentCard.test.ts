import { appointmentTimeBlock } from "./AppointmentCard";

const hour = 3600;
// 9:00 in Boise.
const nine = Date.parse("2026-05-12T15:00:00Z") / 1000;

test.each([
	[2.5, "9:00AM – 11:30AM (2h 30min)"],
	[1, "9:00AM – 10:00AM (1h)"],
	[0.75, "9:00AM – 9:45AM (45min)"],
	[24, "9:00AM – 9:00AM"],
	[undefined, "9:00AM"],
])("%d hours by the account's clock", (hours, text) => {
	const end = hours && nine + hours * hour;
	expect(appointmentTimeBlock(nine, end, "America/Boise")).toBe(text);
});
