import type { Ref } from "react";
import { useIntl } from "react-intl";
import type { ViewInstance } from "react-native";
import { ContentSection } from "@/components/ContentSection";
import { type Job, useJobPermissions } from "../../hooks";
import { useSortedJobVisits } from "../../hooks/useSortedJobVisits";
import { messages } from "./messages";
import { ScheduleDateDetails } from "./ScheduleDateDetails";
import { VisitsCard } from "./VisitsCard";

interface ScheduleDetailsSectionProps {
	job: Job;
	visitCardRef?: Ref<ViewInstance>;
}

export function ScheduleDetailsSection({ job, visitCardRef }: ScheduleDetailsSectionProps) {
	const { formatMessage } = useIntl();
	const { canViewVisits, canViewArrivalWindows } = useJobPermissions();
	const visits = useSortedJobVisits(job);
	return (
		<ContentSection
			title={formatMessage(messages.scheduleHeading)}
			includeTopSpacing={false}
			testID="JobScheduleSection"
		>
			<ScheduleDateDetails
				schedule={job.visitSchedule}
				arrivalWindow={job.arrivalWindow}
				arrivalWindowsEnabled={canViewArrivalWindows}
			/>
			{canViewVisits ? (
				<VisitsCard visits={visits} jobId={job.id} visitCardRef={visitCardRef} />
			) : null}
		</ContentSection>
	);
}
