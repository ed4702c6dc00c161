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
	const dateRange = getDateRangeNDaysFromDay({ numDays: -60, fromDate: useToday() });
	return <QuotesBusinessHealth {...useRefetchOnReturn(useQuoteConversionQuery({ dateRange }))} />;
}

function QuotesBusinessHealth({
	quoteConversionData,
	...state
}: ReturnType<typeof useQuoteConversionQuery>) {
	const { formatMessage } = useIntl();
	const formatAmount = useAbbreviatedCurrencyFormat();
	const { quoteKPIData, quoteConversionRate, ...trends } = buildQuoteKPIData(
		quoteConversionData,
		useToday(),
	);
	return (
		<BusinessHealthCard
			headerText={formatMessage(messages.quotesHeading)}
			supportingText={formatMessage(messages.past30Days)}
			kpis={
				<KPIDetails.Loading {...state}>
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
