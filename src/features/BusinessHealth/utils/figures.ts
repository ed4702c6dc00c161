import { addDays, endOfDay, parseISO, startOfDay } from "date-fns";
import type { InvoicesKpiQuery, QuoteConversionQuery } from "../queries/documents.generated";
import { computePercentChange } from "./computePercentChange";

type QuoteDay = NonNullable<QuoteConversionQuery["viewWebQuoteConversionInsights"]>[number];
type InvoiceDay = NonNullable<InvoicesKpiQuery["invoiceIssuedKpis"]>[number];

/** The last 30 days including today, and the 30 before them. */
function splitPeriods<Day extends { date: string }>(days: readonly Day[], today: Date) {
	const start = startOfDay(addDays(today, -29));
	const end = endOfDay(addDays(today, -30));
	return {
		current: days.filter(({ date }) => parseISO(date) >= start),
		previous: days.filter(({ date }) => parseISO(date) <= end),
	};
}

const sumOf = <Day>(days: readonly Day[], pick: (day: Day) => number | null | undefined) =>
	days.reduce((sum, day) => sum + (pick(day) ?? 0), 0);

export const sumQuoteKPIData = (days: readonly QuoteDay[]) => ({
	quotesSent: sumOf(days, (day) => day.quotesSentCount),
	quotesConverted: sumOf(days, (day) => day.quotesConvertedCount),
	quotesSentTotal: sumOf(days, (day) => day.quotesSentTotal),
	quotesConvertedTotal: sumOf(days, (day) => day.quotesConvertedTotal),
});

/** In whole percent. Quotes that were sent earlier may bring it above 100. */
const conversionRate = ({ quotesSent, quotesConverted }: ReturnType<typeof sumQuoteKPIData>) =>
	quotesSent > 0 ? Math.round((quotesConverted / quotesSent) * 100) : 0;

export function buildQuoteKPIData(days: readonly QuoteDay[], today: Date) {
	const periods = splitPeriods(days, today);
	const current = sumQuoteKPIData(periods.current);
	const previous = sumQuoteKPIData(periods.previous);
	const quoteConversionRate = conversionRate(current);
	return {
		quoteKPIData: current,
		quoteConversionRate,
		quotesSentTrend: computePercentChange(current.quotesSent, previous.quotesSent),
		quotesConvertedTrend: computePercentChange(current.quotesConverted, previous.quotesConverted),
		conversionRateTrend: computePercentChange(quoteConversionRate, conversionRate(previous)),
	};
}

export function buildInvoicesKPIData(days: readonly InvoiceDay[], today: Date) {
	const { current, previous } = splitPeriods(days, today);
	const totalOf = (period: readonly InvoiceDay[]) => sumOf(period, (day) => day.issuedTotal);
	const averageOf = (period: readonly InvoiceDay[]) =>
		totalOf(period) / (sumOf(period, (day) => day.issuedCount) || Number.POSITIVE_INFINITY);
	return {
		invoicesAverage: averageOf(current),
		invoicesAverageTrend: computePercentChange(averageOf(current), averageOf(previous)),
		invoicesTotal: totalOf(current),
		invoicesTotalTrend: computePercentChange(totalOf(current), totalOf(previous)),
	};
}
