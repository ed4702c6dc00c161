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
	const dateRange = getDateRangeNDaysFromDay({ numDays: -60, fromDate: useToday() });
	return <InvoicesBusinessHealth {...useRefetchOnReturn(useInvoicesKPIQuery({ dateRange }))} />;
}

function InvoicesBusinessHealth({
	invoicesData,
	...state
}: ReturnType<typeof useInvoicesKPIQuery>) {
	const { formatMessage } = useIntl();
	const formatAmount = useAbbreviatedCurrencyFormat();
	const figures = buildInvoicesKPIData(invoicesData, useToday());
	return (
		<BusinessHealthCard
			headerText={formatMessage(messages.invoicesHeading)}
			supportingText={formatMessage(messages.invoicesIssuedPast30Days)}
			kpis={
				<KPIDetails.Loading {...state}>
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
