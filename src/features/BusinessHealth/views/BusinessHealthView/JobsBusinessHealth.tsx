import { useIntl } from "react-intl";
import { useStartsOnMonday } from "@/components/CalendarDatePicker";
import { useToday } from "@/providers/Account";
import { BusinessHealthCard } from "../../components/BusinessHealthCard";
import { JobsKPIRows } from "../../components/JobsKPIRows";
import { ThisWeek } from "../../components/ThisWeek";
import { messages } from "../../messages";
import { useJobsKPIQuery } from "../../queries/useKPIs";
import { useRefetchOnReturn } from "../../queries/useRefetchOnReturn";
import { getCurrentWeekDateRange } from "../../utils/dateRanges";

export function JobsBusinessHealthLoader() {
	const { formatMessage } = useIntl();
	const dateRange = getCurrentWeekDateRange(useStartsOnMonday(), useToday());
	return (
		<BusinessHealthCard
			headerText={formatMessage(messages.jobsHeading)}
			supportingText={<ThisWeek dateRange={dateRange} />}
			kpis={
				<JobsKPIRows
					{...useRefetchOnReturn(useJobsKPIQuery({ dateRange, includePreviousPeriod: true }))}
				/>
			}
		/>
	);
}
