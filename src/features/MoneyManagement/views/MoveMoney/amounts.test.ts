import { findAmountProblem, getLargestAmount, getLargestTransfer } from "./amounts";

const limits = (
	availableBalance: number | null,
	limit: number | null = null,
	expressFeePercentage = 1,
) => ({
	availableBalance,
	dailyStandardAchLimit: limit,
	dailyExpressAchLimit: limit,
	expressFeePercentage,
});

test.each([
	["standard", 100, limits(100), undefined],
	["standard", "100.01", limits(100), "no funds"],
	["standard", 0.99, limits(100), "too little"],
	["standard", "1", limits(100), undefined],
	["express", 100, limits(101), undefined],
	["express", 100.01, limits(101), "no funds"],
	["standard", 1200, limits(9000, 1000), { excess: 200 }],
	["express", 1000, limits(9000, 1000), { excess: 10 }],
	["express", "990.10", limits(9000, 1000), undefined],
	["standard", 1, limits(9000, 0), { excess: 1 }],
	["standard", 1, limits(0), "no funds"],
	["express", 5000, limits(null), undefined],
])("%s, %p: %j", (speed, amount, transferLimits, problem) => {
	expect(findAmountProblem(amount, speed, transferLimits)).toEqual(problem);
});

test.each([
	["express", limits(2000, 1000), { amount: 990.1, isDailyLimit: true }],
	["express", limits(500, 1000), { amount: 495.05, isDailyLimit: false }],
	["express", limits(500, 1000, 1.5), { amount: 492.61, isDailyLimit: false }],
	["standard", limits(500, 1000), { amount: 500, isDailyLimit: false }],
	["standard", limits(2000, 1000), { amount: 1000, isDailyLimit: true }],
	["standard", limits(null, 1000), { amount: 1000, isDailyLimit: true }],
	["standard", limits(null), undefined],
])("%s with %j offers %j", (speed, transferLimits, largestTransfer) => {
	expect(getLargestTransfer(speed, transferLimits)).toEqual(largestTransfer);
});

test("the offered amount can be sent, and a cent more can't", () => {
	for (let cents = 20_000; cents < 20_250; cents++) {
		const transferLimits = limits(cents / 100, null, 1.5);
		const largestSendable = getLargestAmount(cents / 100, 1.5);
		expect(findAmountProblem(largestSendable, "express", transferLimits)).toBeUndefined();
		expect(findAmountProblem(largestSendable + 0.01, "express", transferLimits)).toBe("no funds");
	}
});
