import { format } from "date-fns/format";
import { getNextHalfHour } from "./getNextHalfHour";

test.each([
	["10:00:00.400", "10:00"],
	["10:00:00.500", "10:30"],
	["10:15:30.000", "10:30"],
	["10:31:00.000", "11:00"],
	["23:45:00.000", "00:00"],
])("the half hour after %s is %s", (from, next) => {
	const time = getNextHalfHour(new Date(`2026-07-06T${from}`));
	expect(format(time, "HH:mm")).toBe(next);
});
