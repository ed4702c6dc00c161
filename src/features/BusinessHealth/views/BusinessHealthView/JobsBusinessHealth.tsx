/*
 * Shows job figures for the current calendar week, which starts on Sunday or Monday as
 * `useStartsOnMonday` says. One range feeds both the query and the `ThisWeek` text, so the label
 * and the figures cover the same days.
 */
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
	const startsOnMonday = useStartsOnMonday();
	const today = useToday();
	const dateRange = getCurrentWeekDateRange(startsOnMonday, today);
	// The hook omits the previous period unless asked, and would then hand the rows zeros for it.
	const query = useJobsKPIQuery({ dateRange, includePreviousPeriod: true });
	useRefetchOnReturn(query);
	return (
		<BusinessHealthCard
			headerText={formatMessage(messages.jobsHeading)}
			supportingText={<ThisWeek dateRange={dateRange} />}
			kpis={<JobsKPIRows {...query} />}
		/>
	);
}
