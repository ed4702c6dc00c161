import { memo, type Ref } from "react";
import type { ViewInstance } from "react-native";
import { RecordBands } from "@/components/RecordView";
import { InvoicingSection } from "../../components/InvoicingSection";
import { AdditionalDetailsSection } from "../../components/JobDetailsCard";
import { ScheduleDetailsSection } from "../../components/ScheduleDetailsSection";
import type { Job } from "../../hooks";
import { FirstSection } from "./FirstSection";

interface JobOverviewProps {
	job: Job;
	jobFormsEnabled: boolean;
	visitCardRef: Ref<ViewInstance>;
}

/** The work, the schedule, the client and the billing. */
export const JobOverview = memo(function JobOverview({
	job,
	jobFormsEnabled,
	visitCardRef,
}: JobOverviewProps) {
	return (
		<RecordBands>
			<FirstSection job={job} jobFormsEnabled={jobFormsEnabled} />
			<ScheduleDetailsSection job={job} visitCardRef={visitCardRef} />
			<AdditionalDetailsSection job={job} />
			<InvoicingSection job={job} />
		</RecordBands>
	);
});
