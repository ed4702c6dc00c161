import { useIntl } from "react-intl";
import { useStartsOnMonday } from "@/components/CalendarDatePicker";
import {
	businessHealthMessages,
	getCurrentWeekDateRange,
	JobsKPIRows,
	ThisWeek,
	useJobsKPIQuery,
} from "@/features/BusinessHealth";
import { BUSINESS_HEALTH_VIEW_ROUTE, open } from "@/navigation/routes";
import { useToday } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { INTERACTED_WITH_DATA_VISUALIZATION, recordEvent } from "@/utils/analytics";
import { useHomeRefetch, useKeepHeight } from "../../context";
import { HomeSection } from "../HomeSection";
import { messages } from "./messages";

/** How the week is going, for users who may see prices and reports. */
export function BusinessHealthWrapper() {
	const { can } = useAuthorize();
	const canViewBusinessHealth = can("viewJobs") && can("viewPricing") && can("viewReports");
	return canViewBusinessHealth ? <BusinessHealthLoader /> : null;
}

function BusinessHealthLoader() {
	const { formatMessage } = useIntl();
	const startsOnMonday = useStartsOnMonday();
	const today = useToday();
	const dateRange = getCurrentWeekDateRange(startsOnMonday, today);
	const { refetch, ...kpis } = useJobsKPIQuery({ dateRange, includePreviousPeriod: true });
	useHomeRefetch(refetch);
	useKeepHeight(kpis.loading);
	const openBusinessHealth = () => {
		recordEvent({
			name: INTERACTED_WITH_DATA_VISUALIZATION,
			customAttributes: { source: "Mobile Home", type: "Link" },
			sendToAmplitude: true,
		});
		open(BUSINESS_HEALTH_VIEW_ROUTE);
	};
	return (
		<HomeSection
			title={formatMessage(businessHealthMessages.businessHealthHeading)}
			viewAllLabel={formatMessage(messages.viewAll)}
			onViewAll={openBusinessHealth}
		>
			<JobsKPIRows {...kpis} supportingText={<ThisWeek dateRange={dateRange} />} />
		</HomeSection>
	);
}
