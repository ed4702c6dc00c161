/*
 * Checks the order in which `maximumFor` picks the account's entry, the interval's default or the
 * fallback.
 */
import { maximumFor } from "./intervals";

/**
 * The zero shows that an unusable amount gives 20,000, not the 50,000 default.
 */
const accountMaxima = [
	{ interval: "DAILY", amount: 5000 },
	{ interval: "MONTHLY", amount: 0 },
	{ interval: null, amount: 7 },
];
test.each([
	["DAILY", undefined, 10_000],
	["DAILY", accountMaxima, 5000],
	["WEEKLY", accountMaxima, 20_000],
	["MONTHLY", undefined, 50_000],
	["MONTHLY", accountMaxima, 20_000],
	[undefined, accountMaxima, 20_000],
])("%s may be at most, with the account's own %j, %d", (interval, maxima, expected) => {
	expect(maximumFor(interval, maxima)).toBe(expected);
});
