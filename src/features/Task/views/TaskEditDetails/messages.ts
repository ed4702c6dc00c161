import type { MessageDescriptor } from "react-intl";

const id = "features.Task.views.EditDetails" as const;

export const messages = {
	editDetails: { id: `${id}.editDetails`, defaultMessage: "Edit task details" },
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Save Task Details" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Task cannot be saved. The following changes need to be made:",
	},
} satisfies Record<string, MessageDescriptor>;
