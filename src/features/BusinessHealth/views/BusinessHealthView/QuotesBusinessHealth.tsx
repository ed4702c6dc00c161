/*
 * Shows the conversion rate of quotes and how many were sent and converted in the last 30 days,
 * with amounts and trends. The loader requests both periods at once and passes the query result
 * on; the card derives its figures from the rows through `buildQuoteKPIData`.
 */
import { useIntl } from "react-intl";
import { useAbbreviatedCurrencyFormat } from "@/hooks/useAccountFormats";
import { useToday } from "@/providers/Account";
import { BusinessHealthCard } from "../../components/BusinessHealthCard";
import { KPIDetails, KPIRow, KPIRows } from "../../components/KPIDetails";
import { messages } from "../../messages";
import { useQuoteConversionQuery } from "../../queries/useKPIs";
import { useRefetchOnReturn } from "../../queries/useRefetchOnReturn";
import { getDateRangeNDaysFromDay } from "../../utils/dateRanges";
import { buildQuoteKPIData } from "../../utils/figures";

export function QuotesBusinessHealthLoader() {
	const today = useToday();
	// The last 30 days, and the 30 before them for the trend.
	const dateRange = getDateRangeNDaysFromDay({ numDays: -60, fromDate: today });
	// The hook filters by days on which quotes were sent or converted, so a converted quote may
	// have been sent before the range began.
	const query = useQuoteConversionQuery({ dateRange });
	useRefetchOnReturn(query);
	return <QuotesBusinessHealth {...query} />;
}

function QuotesBusinessHealth({
	quoteConversionData,
	loading,
	error,
}: ReturnType<typeof useQuoteConversionQuery>) {
	const { formatMessage } = useIntl();
	const formatAmount = useAbbreviatedCurrencyFormat();
	const today = useToday();
	// `trends` gathers what remains: the changes in sent quotes, converted quotes and the rate.
	// With 3 sent and 1 converted the rate is 33; it can pass 100, as when 1 was sent and 2
	// earlier ones converted, which gives 200.
	const { quoteKPIData, quoteConversionRate, ...trends } = buildQuoteKPIData(
		quoteConversionData,
		today,
	);
	return (
		<BusinessHealthCard
			headerText={formatMessage(messages.quotesHeading)}
			supportingText={formatMessage(messages.past30Days)}
			kpis={
				<KPIDetails.Loading loading={loading} error={error}>
					<KPIRows>
						<KPIRow
							label={formatMessage(messages.quotesConversionRate)}
							value={`${quoteConversionRate}%`}
							trendValue={trends.conversionRateTrend}
						/>
						<KPIRow
							label={formatMessage(messages.quotesSent)}
							value={String(quoteKPIData.quotesSent)}
							subValue={formatAmount(quoteKPIData.quotesSentTotal)}
							trendValue={trends.quotesSentTrend}
						/>
						<KPIRow
							label={formatMessage(messages.quotesConverted)}
							value={String(quoteKPIData.quotesConverted)}
							subValue={formatAmount(quoteKPIData.quotesConvertedTotal)}
							trendValue={trends.quotesConvertedTrend}
						/>
					</KPIRows>
				</KPIDetails.Loading>
			}
		/>
	);
}
