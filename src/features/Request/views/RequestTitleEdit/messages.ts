import type { MessageDescriptor } from "react-intl";

const id = "features.Request.views.RequestTitleEdit" as const;

export const messages = {
	requestTitleEditAddTitle: {
		id: `${id}.requestTitleEditAddTitle`,
		defaultMessage: "Add request title",
	},
	requestTitleEditEditTitle: {
		id: `${id}.requestTitleEditEditTitle`,
		defaultMessage: "Edit request title",
	},
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Request title cannot be saved. The following changes need to be made:",
	},
	placeholder: { id: `${id}.placeholder`, defaultMessage: "Request title" },
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Save Title" },
} satisfies Record<string, MessageDescriptor>;
