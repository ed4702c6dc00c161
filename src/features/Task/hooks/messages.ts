import type { MessageDescriptor } from "react-intl";

export const messages = {
	completionError: {
		id: "features.Task.views.TaskView.completionError",
		defaultMessage: "Error occurred in toggling task completion",
	},
	savedBeforeTitle: {
		id: "features.Task.views.TaskCreate.savedBeforeTitle",
		defaultMessage: "This task had been saved already",
	},
	savedBeforeDescription: {
		id: "features.Task.views.TaskCreate.savedBeforeDescription",
		defaultMessage: "What you changed since then isn't in it yet. Please add it to the task.",
	},
} satisfies Record<string, MessageDescriptor>;
