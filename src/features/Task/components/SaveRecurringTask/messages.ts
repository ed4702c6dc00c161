import type { MessageDescriptor } from "react-intl";

const id = "features.Task.components.EditRecurringTaskBottomSheet" as const;

export const messages = {
	bottomSheetHeader: {
		id: `${id}.bottomSheetHeader`,
		defaultMessage: "This is a recurring task...",
	},
	updateSingleOption: {
		id: `${id}.updateSingleOption`,
		defaultMessage: "Update only this task",
	},
	updateFutureOption: {
		id: `${id}.updateFutureOption`,
		defaultMessage: "Update all future tasks",
	},
} satisfies Record<string, MessageDescriptor>;
