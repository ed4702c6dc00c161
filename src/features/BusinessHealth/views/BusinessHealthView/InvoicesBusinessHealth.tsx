/*
 * Shows the average and total value of invoices issued in the last 30 days, with trends against
 * the 30 before. The loader fetches 60 days of rows in one query, and the card splits and sums
 * them on each render.
 */
import { useIntl } from "react-intl";
import { useAbbreviatedCurrencyFormat } from "@/hooks/useAccountFormats";
import { useToday } from "@/providers/Account";
import { BusinessHealthCard } from "../../components/BusinessHealthCard";
import { KPIDetails, KPIRow, KPIRows } from "../../components/KPIDetails";
import { messages } from "../../messages";
import { useInvoicesKPIQuery } from "../../queries/useKPIs";
import { useRefetchOnReturn } from "../../queries/useRefetchOnReturn";
import { getDateRangeNDaysFromDay } from "../../utils/dateRanges";
import { buildInvoicesKPIData } from "../../utils/figures";

export function InvoicesBusinessHealthLoader() {
	const today = useToday();
	// The last 30 days, and the 30 before them for the trend.
	const dateRange = getDateRangeNDaysFromDay({ numDays: -60, fromDate: today });
	const query = useInvoicesKPIQuery({ dateRange });
	useRefetchOnReturn(query);
	return <InvoicesBusinessHealth {...query} />;
}

function InvoicesBusinessHealth({
	invoicesData,
	loading,
	error,
}: ReturnType<typeof useInvoicesKPIQuery>) {
	const { formatMessage } = useIntl();
	const formatAmount = useAbbreviatedCurrencyFormat();
	// The split is counted back from this day, so it has to match the day the loader used for its
	// range; both take it from `useToday`.
	const today = useToday();
	// On 30 June, rows from 1 June on are current and those from 2 to 31 May are previous. Before
	// data arrives the list is empty and the figures are all 0.
	const figures = buildInvoicesKPIData(invoicesData, today);
	return (
		<BusinessHealthCard
			headerText={formatMessage(messages.invoicesHeading)}
			supportingText={formatMessage(messages.invoicesIssuedPast30Days)}
			kpis={
				<KPIDetails.Loading loading={loading} error={error}>
					<KPIRows>
						<KPIRow
							label={formatMessage(messages.invoicesAverageValue)}
							value={formatAmount(figures.invoicesAverage) ?? "0"}
							trendValue={figures.invoicesAverageTrend}
						/>
						<KPIRow
							label={formatMessage(messages.invoicesTotalValue)}
							value={formatAmount(figures.invoicesTotal) ?? "0"}
							trendValue={figures.invoicesTotalTrend}
						/>
					</KPIRows>
				</KPIDetails.Loading>
			}
		/>
	);
}
