import { useIntl } from "react-intl";
import { View } from "react-native";
import { AddressActions } from "@/components/AddressActions";
import { HeaderAddress } from "@/components/HeaderAddress";
import { useScheduleText } from "@/components/ScheduleSection";
import { TitledDetail } from "@/components/TitledDetail";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles, Content } from "@/tessaline";
import type { TaskRecord } from "../../hooks";
import { messages } from "./messages";
import { TaskActions } from "./TaskActions";

export const taskIcon = { name: "task" } as const;

/** The task's title and address, and what can be done next. */
export function TaskHeader({ task }: { task: TaskRecord }) {
	const canManageTasks = useAuthorize().can("createTasks");
	const { name, address } = task.taskProperty ?? {};
	return (
		<WorkObjectViewHeader icon={taskIcon} title={task.title ?? ""}>
			{address ? (
				<Content spacing="none" childSpacing="slim">
					<HeaderAddress address={address} name={name} iconFirst />
					<AddressActions address={address} />
				</Content>
			) : null}
			<TaskHeaderSchedule task={task} />
			{canManageTasks ? <TaskActions task={task} /> : null}
		</WorkObjectViewHeader>
	);
}

function TaskHeaderSchedule({ task }: { task: TaskRecord }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const scheduleText = useScheduleText(task, formatMessage(messages.unscheduled));
	const recurrenceText = task.recurrenceSchedule?.friendly;
	const schedule = (
		<TitledDetail title={formatMessage(messages.scheduleHeading)} displayText={scheduleText} />
	);
	if (!recurrenceText) return schedule;
	return (
		<View style={styles.columns}>
			<View style={styles.column}>{schedule}</View>
			<View style={styles.column}>
				<TitledDetail title={formatMessage(messages.repeatHeading)} displayText={recurrenceText} />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	columns: { flexDirection: "row", columnGap: tokens["space-base"] },
	column: { flex: 1 },
}));
