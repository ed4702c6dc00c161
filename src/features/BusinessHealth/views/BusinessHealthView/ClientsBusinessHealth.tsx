/*
 * Shows how many new leads and clients came in over the past 30 days, each with its change from
 * the period before. The loader works out the range, runs the query and hooks up refetching, then
 * spreads the whole query result into the card, which only renders.
 */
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
	const today = useToday();
	// A negative count makes the range end with today: on 30 June it runs from 1 to 30 June.
	// Thirty days are enough because the service returns `previousCount` along with `count`.
	const dateRange = getDateRangeNDaysFromDay({ numDays: -30, fromDate: today });
	const query = useClientInsightsQuery({ dateRange });
	useRefetchOnReturn(query);
	return <ClientsBusinessHealth {...query} />;
}

function ClientsBusinessHealth({
	clientInsights: { newActive, newLeads },
	loading,
	error,
}: ReturnType<typeof useClientInsightsQuery>) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	return (
		<BusinessHealthCard
			headerText={formatMessage(messages.clientsHeading)}
			supportingText={formatMessage(messages.past30Days)}
			kpis={
				<KPIDetails.Loading loading={loading} error={error}>
					<KPIRows>
						{can("viewLeads") ? (
							<CountRow label={formatMessage(messages.newLeads)} {...newLeads} />
						) : null}
						<CountRow label={formatMessage(messages.newClients)} {...newActive} />
					</KPIRows>
				</KPIDetails.Loading>
			}
		/>
	);
}

interface CountRowProps {
	label: string;
	count: number;
	/** In the 30 days before. */
	previousCount: number;
}

/**
 * A count of 9 after 8 shows a trend of 13; after 0, any new count shows 100.
 */
const CountRow = ({ label, count, previousCount }: CountRowProps) => (
	<KPIRow
		label={label}
		value={String(count)}
		trendValue={computePercentChange(count, previousCount)}
	/>
);
