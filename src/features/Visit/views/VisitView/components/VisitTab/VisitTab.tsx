import { memo } from "react";
import { useIntl } from "react-intl";
import { AssignedTeamCard, getAssignedTeam } from "@/components/AssignedTeamCard";
import { ContentSection } from "@/components/ContentSection";
import { InstructionsCard } from "@/components/InstructionsCard";
import { RecordBands } from "@/components/RecordView";
import { ScheduleSection } from "@/components/ScheduleSection";
import { JobFormsCard, useVisitWithQueuedForms } from "@/features/JobForm";
import {
	open,
	VISIT_EDIT_ASSIGNED_TEAM_ROUTE,
	VISIT_EDIT_INSTRUCTIONS_ROUTE,
	VISIT_EDIT_SCHEDULE_ROUTE,
} from "@/navigation/routes";
import { Card } from "@/tessaline";
import { useVisitPermissions, type Visit } from "../../../../hooks";
import { messages } from "./messages";
import { VisitLineItems } from "./VisitLineItems";

/** The work, the schedule and the team. */
export const VisitTab = memo(function VisitTab({ visit }: { visit: Visit }) {
	const { formatMessage } = useIntl();
	const { canEditDetails, canEditSchedule } = useVisitPermissions();
	const { id: visitId, startAt, endAt, allDay, instructions, job } = visit;
	const visitWithQueuedForms = useVisitWithQueuedForms(visit);
	return (
		<RecordBands>
			<ContentSection
				title={formatMessage(messages.overviewHeading)}
				detail={job ? formatMessage(messages.jobNumber, { number: job.jobNumber }) : undefined}
				includeTopSpacing={false}
			>
				{instructions || canEditDetails ? (
					<InstructionsCard
						instructions={instructions}
						canEdit={canEditDetails}
						onPress={() => open(VISIT_EDIT_INSTRUCTIONS_ROUTE, { visitId })}
					/>
				) : null}
				{visit.jobForms?.nodes.length ? <JobFormsCard visit={visitWithQueuedForms} /> : null}
				<VisitLineItems visit={visit} />
			</ContentSection>
			<ContentSection
				title={formatMessage(messages.scheduleDetailsHeading)}
				includeTopSpacing={false}
			>
				<Card>
					<ScheduleSection
						startAt={startAt}
						endAt={endAt}
						allDay={allDay}
						hideEditButton={!canEditSchedule}
						onPressEdit={() => open(VISIT_EDIT_SCHEDULE_ROUTE, { visitId, startAt, endAt, allDay })}
					/>
				</Card>
				<AssignedTeamCard
					team={getAssignedTeam(visit.assignedUsers.nodes)}
					onPressEdit={() => open(VISIT_EDIT_ASSIGNED_TEAM_ROUTE, { visitId })}
				/>
			</ContentSection>
		</RecordBands>
	);
});
