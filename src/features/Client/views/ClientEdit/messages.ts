import type { MessageDescriptor } from "react-intl";

const id = "features.Client.views.ClientEdit" as const;

export const messages = {
	clientEdit: { id: `${id}.ClientEdit`, defaultMessage: "Edit {section}" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Client can't be saved. The following changes need to be made:",
	},
	save: { id: `${id}.save`, defaultMessage: "Save" },
} satisfies Record<string, MessageDescriptor>;
