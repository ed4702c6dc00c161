import { maximumFor } from "./intervals";

const own = [
	{ interval: "DAILY", amount: 5000 },
	{ interval: "MONTHLY", amount: 0 },
	{ interval: null, amount: 7 },
];
test.each([
	["DAILY", undefined, 10_000],
	["DAILY", own, 5000],
	["WEEKLY", own, 20_000],
	["MONTHLY", undefined, 50_000],
	["MONTHLY", own, 20_000],
	[undefined, own, 20_000],
])("%s may be at most, with the account's own %j, %d", (interval, maxima, expected) => {
	expect(maximumFor(interval, maxima)).toBe(expected);
});
