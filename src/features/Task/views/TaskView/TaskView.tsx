import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { RefreshControl, ScrollView, View } from "react-native";
import { AssignedTeamCard } from "@/components/AssignedTeamCard";
import { ClientAndPropertyDetails } from "@/components/ClientAndPropertyDetails";
import { ContentSection } from "@/components/ContentSection";
import { InstructionsCard } from "@/components/InstructionsCard";
import {
	LoadAndError,
	type LoadAndErrorProps,
	LocalErrorProvider,
} from "@/components/LoadAndError";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { ScheduleSection } from "@/components/ScheduleSection";
import { to, useLiveScreens } from "@/hooks/useLiveScreens";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { useUnscheduledAppointmentTrackingEvent } from "@/hooks/useUnscheduledAppointmentTrackingEvent";
import {
	TASK_EDIT_ASSIGNED_TEAM_ROUTE,
	TASK_EDIT_DETAILS_ROUTE,
	TASK_SCHEDULE_EDIT_ROUTE,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles, Card, useReportScrolled } from "@/tessaline";
import type { TaskRecord } from "../../hooks";
import { mapTask } from "../../utils/editableTask";
import { messages as formMessages } from "../TaskCreate/messages";
import { messages } from "./messages";
import { TaskHeader, taskIcon } from "./TaskHeader";
import type { TaskTitleFragment } from "./TaskView.generated";

interface TaskViewProps {
	id: string;
	/** None until it is loaded. */
	task: TaskRecord | undefined;
	/** There is nothing to show yet. */
	loading: boolean;
	problem: Pick<LoadAndErrorProps, "error" | "onRetry">;
	refetch: () => Promise<unknown>;
	isDeleting: boolean;
}

export function TaskView({ id, task, loading, problem, refetch, isDeleting }: TaskViewProps) {
	useUnscheduledAppointmentTrackingEvent({ type: "Task", startAt: task?.startAt });
	return (
		<LocalErrorProvider>
			<LoadAndError loading={isDeleting} {...problem} enableContext />
			{loading ? <TaskPlaceholder id={id} /> : null}
			{task ? <Content task={task} refetch={refetch} isDeleting={isDeleting} /> : null}
		</LocalErrorProvider>
	);
}

const TASK_TITLE: TypedDocumentNode<TaskTitleFragment> = gql`
	fragment TaskTitle on Task {
		id
		title
	}
`;

/** With its name, if the schedule has brought the task to the phone already. */
function TaskPlaceholder({ id }: { id: string }) {
	const { formatMessage } = useIntl();
	const from = id ? { __typename: "Task", id } : null;
	const { data } = useFragment({ fragment: TASK_TITLE, from });
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loading)}
			known={data?.title ? { title: data.title, icon: taskIcon } : undefined}
			titleBars={title}
			bars={scheduleAndButton}
		/>
	);
}

const title = [["75%", 26]] as const;
const scheduleAndButton = [
	["40%", 16],
	["60%", 16],
	["100%", 54],
] as const;

type ContentProps = Pick<TaskViewProps, "refetch" | "isDeleting"> & { task: TaskRecord };

function Content({ task, refetch, isDeleting }: ContentProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const canEdit = can("editTasks");
	const pull = usePullToRefresh(refetch);
	const reportScrolled = useReportScrolled();
	const { instructions, startAt, endAt, allDay, recurrenceSchedule, taskClient } = task;
	const editable = mapTask(task);
	const forms = useLiveScreens({
		details: () => to(TASK_EDIT_DETAILS_ROUTE, { task: editable }),
		schedule: () => to(TASK_SCHEDULE_EDIT_ROUTE, { task: editable }),
		team: () => to(TASK_EDIT_ASSIGNED_TEAM_ROUTE, { task: editable }),
	});
	return (
		<ScrollView
			{...reportScrolled}
			// Nobody ticks a task that is about to go.
			pointerEvents={isDeleting ? "none" : "auto"}
			refreshControl={<RefreshControl {...pull} />}
		>
			<View style={styles.bands}>
				<TaskHeader task={task} />
				{instructions || canEdit ? (
					<InstructionsCard instructions={instructions} canEdit={canEdit} onPress={forms.details} />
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
							onPressEdit={forms.schedule}
						/>
					</Card>
					<AssignedTeamCard team={editable.assignedUsers} onPressEdit={forms.team} />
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
			</View>
		</ScrollView>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	/** The + button covers the corner: the last row can be scrolled clear of it. */
	bands: { gap: tokens["space-small"], paddingBottom: 74 },
}));
