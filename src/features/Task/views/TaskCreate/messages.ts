import type { MessageDescriptor } from "react-intl";

const form = "features.Task.views.TaskCreate.components.TaskCreateForm" as const;

export const messages = {
	taskCreate: { id: "features.Task.views.TaskCreate.taskCreate", defaultMessage: "New task" },
	scheduleSectionHeader: { id: `${form}.scheduleSectionHeader`, defaultMessage: "Schedule" },
	saveButtonLabel: { id: `${form}.saveButtonLabel`, defaultMessage: "Save" },
	serverValidationError: {
		id: `${form}.serverValidationError`,
		defaultMessage: "Task cannot be saved. The following changes need to be made:",
	},
} satisfies Record<string, MessageDescriptor>;
