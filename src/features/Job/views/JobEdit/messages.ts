import type { MessageDescriptor } from "react-intl";

export const messages = {
	jobEdit: { id: "features.Job.views.JobEdit.jobEdit", defaultMessage: "Edit {section}" },
	jobInstructionsAdd: {
		id: "features.Job.views.JobEdit.jobInstructionsAdd",
		defaultMessage: "Add Instructions",
	},
	serverValidationError: {
		id: "features.Job.views.JobEdit.serverValidationError",
		defaultMessage: "Job can't be saved. The following changes need to be made:",
	},
} satisfies Record<string, MessageDescriptor>;
