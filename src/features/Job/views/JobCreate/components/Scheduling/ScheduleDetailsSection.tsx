import { memo } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { AssignedTeamCard } from "@/components/AssignedTeamCard";
import { ContentSection } from "@/components/ContentSection";
import { ASSIGNED_TEAM_ROUTE, open } from "@/navigation/routes";
import { ActionItemGroup, Card } from "@/tessaline";
import { type JobCreateFormState, useWatchJob } from "../../formState";
import { messages } from "./messages";
import { Scheduling, type SchedulingProps } from "./Scheduling";

/** The schedule and the team of the visits. */
export const ScheduleDetailsSection = memo(function ScheduleDetailsSection(props: SchedulingProps) {
	const title = useIntl().formatMessage(messages.scheduleHeading);
	return (
		<ContentSection title={title} includeTopSpacing={false}>
			<Card>
				<ActionItemGroup>
					<Scheduling {...props} />
					<AssignedTeam />
				</ActionItemGroup>
			</Card>
		</ContentSection>
	);
});

function AssignedTeam() {
	const { setValue } = useFormContext<JobCreateFormState>();
	const [assignedTeam] = useWatchJob({ name: ["assignedTeam"] });
	return (
		<AssignedTeamCard
			team={assignedTeam}
			onPressEdit={() =>
				open(ASSIGNED_TEAM_ROUTE, {
					initialAssignedUserIds: assignedTeam.map(({ id }) => id),
					setAssignedTeam: (team) => setValue("assignedTeam", team, { shouldDirty: true }),
				})
			}
		/>
	);
}
