import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { AssignedTeamCard } from "@/components/AssignedTeamCard";
import { ClientAndPropertyDetails } from "@/components/ClientAndPropertyDetails";
import { ContentSection } from "@/components/ContentSection";
import { InstructionsCard } from "@/components/InstructionsCard";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { RecordBands, RecordView } from "@/components/RecordView";
import { ScheduleSection } from "@/components/ScheduleSection";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import { useUnscheduledAppointmentTrackingEvent } from "@/hooks/useUnscheduledAppointmentTrackingEvent";
import {
	TASK_EDIT_ASSIGNED_TEAM_ROUTE,
	TASK_EDIT_DETAILS_ROUTE,
	TASK_SCHEDULE_EDIT_ROUTE,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { Card } from "@/tessaline";
import type { TaskRecord } from "../../hooks";
import { toEditableTask } from "../../utils/editableTask";
import { messages as formMessages } from "../TaskCreate/messages";
import { messages } from "./messages";
import { TaskHeader, taskIcon } from "./TaskHeader";
import type { TaskTitleFragment } from "./TaskView.generated";

interface TaskViewProps {
	id: string;
	view: RecordScreen<TaskRecord>;
}

export function TaskView({ id, view }: TaskViewProps) {
	useUnscheduledAppointmentTrackingEvent({ type: "Task", startAt: view.record?.startAt });
	return (
		<RecordView view={view} placeholder={<TaskPlaceholder id={id} />}>
			{(task) => <TaskContent task={task} />}
		</RecordView>
	);
}

const TASK_TITLE: TypedDocumentNode<TaskTitleFragment> = gql`
	fragment TaskTitle on Task {
		id
		title
	}
`;

/** With the title, if the schedule has cached the task already. */
function TaskPlaceholder({ id }: { id: string }) {
	const { formatMessage } = useIntl();
	const from = id ? { __typename: "Task", id } : null;
	const { data } = useFragment({ fragment: TASK_TITLE, from });
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loading)}
			cachedHeader={data?.title ? { title: data.title, icon: taskIcon } : undefined}
			titleBars={titleBars}
			bars={scheduleAndButtonBars}
		/>
	);
}

const titleBars = [["75%", 26]] as const;
const scheduleAndButtonBars = [
	["40%", 16],
	["60%", 16],
	["100%", 54],
] as const;

function TaskContent({ task }: { task: TaskRecord }) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const canEdit = can("editTasks");
	const { instructions, startAt, endAt, allDay, recurrenceSchedule, taskClient } = task;
	const editableTask = toEditableTask(task);
	const { editDetails, editSchedule, editTeam } = useScreensWithCurrentData({
		editDetails: () => screenTarget(TASK_EDIT_DETAILS_ROUTE, { task: editableTask }),
		editSchedule: () => screenTarget(TASK_SCHEDULE_EDIT_ROUTE, { task: editableTask }),
		editTeam: () => screenTarget(TASK_EDIT_ASSIGNED_TEAM_ROUTE, { task: editableTask }),
	});
	return (
		<RecordBands>
			<TaskHeader task={task} />
			{instructions || canEdit ? (
				<InstructionsCard instructions={instructions} canEdit={canEdit} onPress={editDetails} />
			) : null}
			<ContentSection
				title={formatMessage(formMessages.scheduleSectionHeader)}
				includeTopSpacing={false}
			>
				<Card>
					<ScheduleSection
						startAt={startAt}
						endAt={endAt}
						allDay={allDay}
						recurrenceSchedule={recurrenceSchedule}
						hideEditButton={!canEdit}
						onPressEdit={editSchedule}
					/>
				</Card>
				<AssignedTeamCard team={editableTask.assignedUsers} onPressEdit={editTeam} />
			</ContentSection>
			{taskClient ? (
				<ContentSection title={formatMessage(messages.overview)} includeTopSpacing={false}>
					<View
						accessibilityLabel={formatMessage(messages.clientA11yLabel)}
						importantForAccessibility="no"
					>
						<Card>
							<ClientAndPropertyDetails
								client={taskClient}
								property={task.taskProperty}
								canViewClients={can("viewClients")}
							/>
						</Card>
					</View>
				</ContentSection>
			) : null}
		</RecordBands>
	);
}
