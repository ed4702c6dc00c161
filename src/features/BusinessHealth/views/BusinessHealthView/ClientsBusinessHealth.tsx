import { useIntl } from "react-intl";
import { useToday } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { BusinessHealthCard } from "../../components/BusinessHealthCard";
import { KPIDetails, KPIRow, KPIRows } from "../../components/KPIDetails";
import { messages } from "../../messages";
import { useClientInsightsQuery } from "../../queries/useKPIs";
import { useRefetchOnReturn } from "../../queries/useRefetchOnReturn";
import { computePercentChange } from "../../utils/computePercentChange";
import { getDateRangeNDaysFromDay } from "../../utils/dateRanges";

export function ClientsBusinessHealthLoader() {
	const dateRange = getDateRangeNDaysFromDay({ numDays: -30, fromDate: useToday() });
	return <ClientsBusinessHealth {...useRefetchOnReturn(useClientInsightsQuery({ dateRange }))} />;
}

function ClientsBusinessHealth({
	clientInsights: { newActive, newLeads },
	...state
}: ReturnType<typeof useClientInsightsQuery>) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const row = (label: string, { count, previousCount }: typeof newActive) => (
		<KPIRow
			label={label}
			value={String(count)}
			trendValue={computePercentChange(count, previousCount)}
		/>
	);
	return (
		<BusinessHealthCard
			headerText={formatMessage(messages.clientsHeading)}
			supportingText={formatMessage(messages.past30Days)}
			kpis={
				<KPIDetails.Loading {...state}>
					<KPIRows>
						{can("viewLeads") ? row(formatMessage(messages.newLeads), newLeads) : null}
						{row(formatMessage(messages.newClients), newActive)}
					</KPIRows>
				</KPIDetails.Loading>
			}
		/>
	);
}
