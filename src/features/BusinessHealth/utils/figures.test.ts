/*
 * Checks the percent change, the date ranges and the sums behind the quote and invoice cards.
 * Fixed dates around 30 June 2026 put rows on both sides of the 30-day boundary.
 */
import { computePercentChange } from "./computePercentChange";
import { getCurrentWeekDateRange, getDateRangeNDaysFromDay } from "./dateRanges";
import { buildInvoicesKPIData, buildQuoteKPIData } from "./figures";

// Halves round up, towards positive infinity: 9 against 8 is 12.5 and gives 13, while 3 against 8
// is -62.5 and gives -62.
test.each([
	[0, 0, 0],
	[5, 0, 100],
	[9, 8, 13],
	[3, 8, -62],
	[199, 200, 0],
	[201, 200, 1],
])("from %d before to %d now", (current, previous, change) => {
	// 199 against 200 rounds -0.5 to -0, which `toBe` tells apart from 0; adding 0 turns it into
	// plain 0.
	expect(computePercentChange(current, previous) + 0).toBe(change);
});

test("ranges are whole days of the phone's calendar", () => {
	// Months count from 0, so 5 is June; the hour, 15, shows that ranges snap to whole days.
	const fromDate = new Date(2026, 5, 30, 15);
	// Cuts off the UTC offset, so the expectations hold in whatever time zone the tests run.
	const days = (range: { after: string; before: string }) =>
		[range.after, range.before].map((end) => end.slice(0, 19));
	expect(days(getDateRangeNDaysFromDay({ numDays: -30, fromDate }))).toEqual([
		"2026-06-01T00:00:00",
		"2026-06-30T23:59:59",
	]);
	for (const numDays of [0, 1, -1])
		expect(days(getDateRangeNDaysFromDay({ numDays, fromDate }))).toEqual([
			"2026-06-30T00:00:00",
			"2026-06-30T23:59:59",
		]);
	// 30 June 2026 is a Tuesday, so its week starts on Monday the 29th or Sunday the 28th.
	expect(days(getCurrentWeekDateRange(true, fromDate))[0]).toBe("2026-06-29T00:00:00");
	expect(days(getCurrentWeekDateRange(false, fromDate))[0]).toBe("2026-06-28T00:00:00");
});

const today = new Date(2026, 5, 30, 15);
const quotes = (date: string, quotesSentCount: number, quotesConvertedCount: number) => ({
	date,
	quotesSentCount,
	quotesSentTotal: quotesSentCount * 100,
	quotesConvertedCount,
	quotesConvertedTotal: quotesConvertedCount * 100,
});

test("30 days are compared with the 30 before", () => {
	const { quoteKPIData, quoteConversionRate, conversionRateTrend, quotesSentTrend } =
		buildQuoteKPIData(
			// The first of June is the first of the 30 days.
			[quotes("2026-06-01", 2, 1), quotes("2026-06-30", 1, 0), quotes("2026-05-31", 2, 1)],
			today,
		);
	expect(quoteKPIData).toMatchObject({ quotesSent: 3, quotesSentTotal: 300 });
	// Now 1 of 3 is 33 percent, before 1 of 2 was 50: (33 - 50) / 50 is -34 percent. Sent quotes
	// went from 2 to 3, up 50.
	expect([quoteConversionRate, conversionRateTrend, quotesSentTrend]).toEqual([33, -34, 50]);
});

test("without invoices the average is 0", () => {
	const issued = (date: string, issuedCount: number, issuedTotal: number) => ({
		date,
		issuedCount,
		issuedTotal,
		paidCount: 0,
		paidTotal: 0,
	});
	expect(buildInvoicesKPIData([], today)).toMatchObject({ invoicesAverage: 0, invoicesTotal: 0 });
	expect(
		buildInvoicesKPIData([issued("2026-06-20", 2, 300), issued("2026-05-20", 1, 300)], today),
	).toEqual({
		invoicesAverage: 150,
		invoicesAverageTrend: -50,
		invoicesTotal: 300,
		invoicesTotalTrend: 0,
	});
});
