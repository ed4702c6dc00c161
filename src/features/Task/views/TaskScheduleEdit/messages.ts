import type { MessageDescriptor } from "react-intl";

const id = "features.Task.views.TaskScheduleEdit" as const;

export const messages = {
	taskSchedule: { id: `${id}.taskSchedule`, defaultMessage: "Schedule task" },
	saveSchedule: { id: `${id}.saveSchedule`, defaultMessage: "Save Schedule" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Task can't be saved. The following changes need to be made:",
	},
} satisfies Record<string, MessageDescriptor>;
