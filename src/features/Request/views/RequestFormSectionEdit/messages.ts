import type { MessageDescriptor } from "react-intl";

const id = "features.Request.views.RequestFormSectionEdit" as const;

export const messages = {
	requestFormSectionEditHeader: {
		id: `${id}.requestFormSectionEditHeader`,
		defaultMessage: "Edit section",
	},
	externalRequestWarningBanner: {
		id: `${id}.externalRequestWarningBanner`,
		defaultMessage: "Changes to client's original request will be visible in portello",
	},
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Request form section cannot be saved. The following changes need to be made:",
	},
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Save Section" },
} satisfies Record<string, MessageDescriptor>;
