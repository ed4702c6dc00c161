import type { MessageDescriptor } from "react-intl";

const id = "features.Job.views.JobFormSelect" as const;

export const messages = {
	JobFormSelectTitle: { id: `${id}.JobFormSelectTitle`, defaultMessage: "Add job forms" },
	JobFormRemovalWarning: {
		id: `${id}.JobFormRemovalWarning`,
		defaultMessage: "Any unfilled job forms on visits will be removed",
	},
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Changes could not be saved.",
	},
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Save Job Forms" },
} satisfies Record<string, MessageDescriptor>;
