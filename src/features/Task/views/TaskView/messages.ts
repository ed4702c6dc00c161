import type { MessageDescriptor } from "react-intl";

const id = "features.Task.views.TaskView" as const;

export const messages = {
	incompleteTask: { id: `${id}.incompleteTask`, defaultMessage: "Complete Task" },
	completedTask: { id: `${id}.completedTask`, defaultMessage: "Completed" },
	deleteTask: { id: `${id}.deleteTask`, defaultMessage: "Delete Task" },
	deleteSingleTask: { id: `${id}.deleteSingleTask`, defaultMessage: "Delete only this task" },
	deleteFutureTasks: { id: `${id}.deleteFutureTasks`, defaultMessage: "Delete all future tasks" },
	recurringTaskBottomSheetHeader: {
		id: `${id}.recurringTaskBottomSheetHeader`,
		defaultMessage: "This is a recurring task...",
	},
	taskDeleteAlertHeading: { id: `${id}.taskDeleteAlertHeading`, defaultMessage: "Delete task" },
	taskDeleteAlertSubHeading: {
		id: `${id}.taskDeleteAlertSubHeading`,
		defaultMessage: "Deleting this task will permanently remove it",
	},
	taskDeleteFutureAlertHeading: {
		id: `${id}.taskDeleteFutureAlertHeading`,
		defaultMessage: "Delete tasks",
	},
	taskDeleteFutureAlertSubHeading: {
		id: `${id}.taskDeleteFutureAlertSubHeading`,
		defaultMessage: "Deleting this task will permanently remove it and all future tasks",
	},
	deleteTaskToast: { id: `${id}.deleteTaskToast`, defaultMessage: "Task deleted" },
	scheduleHeading: { id: `${id}.scheduleHeading`, defaultMessage: "Schedule" },
	repeatHeading: { id: `${id}.repeatHeading`, defaultMessage: "Repeats" },
	unscheduled: { id: `${id}.unscheduled`, defaultMessage: "This task hasn't been scheduled" },
	overview: { id: `${id}.overview`, defaultMessage: "Overview" },
	clientA11yLabel: { id: `${id}.clientA11yLabel`, defaultMessage: "Client card" },
	loading: { id: `${id}.loading`, defaultMessage: "loading" },
} satisfies Record<string, MessageDescriptor>;
