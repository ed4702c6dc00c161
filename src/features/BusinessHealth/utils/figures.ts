/*
 * Turns dated quote and invoice rows into the sums, rates and trends that the cards show. Both
 * builders split the rows at the start of the last 30 days, reduce each part to the same figures,
 * and compare the two with `computePercentChange`. The earlier part has no lower limit here, so a
 * fair trend depends on the caller passing 60 days of rows.
 */
import { addDays, parseISO, startOfDay } from "date-fns";
import type { InvoicesKpiQuery, QuoteConversionQuery } from "../queries/documents.generated";
import { computePercentChange } from "./computePercentChange";

type QuoteDay = NonNullable<QuoteConversionQuery["viewWebQuoteConversionInsights"]>[number];
type InvoiceDay = NonNullable<InvoicesKpiQuery["invoiceIssuedKpis"]>[number];

/** Separates the last 30 days, including today, from the days before. */
function splitPeriods<Day extends { date: string }>(days: readonly Day[], today: Date) {
	// Goes back 29 days because today is itself one of the 30: from 30 June this gives 1 June at
	// local midnight.
	const firstCurrentDay = startOfDay(addDays(today, -29));
	// `parseISO` reads a date without a time as local midnight, so a row for the first day equals
	// the limit and counts as current. `new Date` would read it as UTC and could move it to the
	// other side.
	const isCurrent = ({ date }: Day) => parseISO(date) >= firstCurrentDay;
	return {
		current: days.filter(isCurrent),
		previous: days.filter((day) => !isCurrent(day)),
	};
}

/**
 * A missing figure counts as 0, so one incomplete row can't turn the whole sum into `NaN`.
 */
const sumOf = <Day>(days: readonly Day[], getFigure: (day: Day) => number | null | undefined) =>
	days.reduce((sum, day) => sum + (getFigure(day) ?? 0), 0);

export const sumQuoteKPIData = (days: readonly QuoteDay[]) => ({
	quotesSent: sumOf(days, (day) => day.quotesSentCount),
	quotesConverted: sumOf(days, (day) => day.quotesConvertedCount),
	quotesSentTotal: sumOf(days, (day) => day.quotesSentTotal),
	quotesConvertedTotal: sumOf(days, (day) => day.quotesConvertedTotal),
});

/** In whole percent. Quotes that were sent earlier may bring it above 100. */
const getConversionRate = ({ quotesSent, quotesConverted }: ReturnType<typeof sumQuoteKPIData>) =>
	quotesSent > 0 ? Math.round((quotesConverted / quotesSent) * 100) : 0;

export function buildQuoteKPIData(days: readonly QuoteDay[], today: Date) {
	const periods = splitPeriods(days, today);
	const currentSums = sumQuoteKPIData(periods.current);
	const previous = sumQuoteKPIData(periods.previous);
	const quoteConversionRate = getConversionRate(currentSums);
	const previousConversionRate = getConversionRate(previous);
	// The rate's trend is relative and compares the rounded rates: from 50 to 33 gives -34, not a
	// difference of 17 points.
	return {
		quoteKPIData: currentSums,
		quoteConversionRate,
		quotesSentTrend: computePercentChange(currentSums.quotesSent, previous.quotesSent),
		quotesConvertedTrend: computePercentChange(
			currentSums.quotesConverted,
			previous.quotesConverted,
		),
		conversionRateTrend: computePercentChange(quoteConversionRate, previousConversionRate),
	};
}

const sumIssuedTotals = (days: readonly InvoiceDay[]) => sumOf(days, (day) => day.issuedTotal);

/**
 * Divides by the invoices, not by the rows: one day with 2 invoices totalling 300 averages 150.
 * The result isn't rounded, and without invoices the check avoids dividing by zero.
 */
function getAverageInvoice(days: readonly InvoiceDay[]): number {
	const invoiceCount = sumOf(days, (day) => day.issuedCount);
	return invoiceCount > 0 ? sumIssuedTotals(days) / invoiceCount : 0;
}

export function buildInvoicesKPIData(days: readonly InvoiceDay[], today: Date) {
	const { current, previous } = splitPeriods(days, today);
	const invoicesAverage = getAverageInvoice(current);
	const invoicesTotal = sumIssuedTotals(current);
	return {
		invoicesAverage,
		invoicesAverageTrend: computePercentChange(invoicesAverage, getAverageInvoice(previous)),
		invoicesTotal,
		invoicesTotalTrend: computePercentChange(invoicesTotal, sumIssuedTotals(previous)),
	};
}
