import type { MessageDescriptor } from "react-intl";

const id = "features.Request.views.RequestCreate" as const;

export const messages = {
	requestCreateHeader: { id: `${id}.requestCreateHeader`, defaultMessage: "New request" },
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Save Request" },
	clientDetailsSectionTitle: { id: `${id}.clientDetailsSectionTitle`, defaultMessage: "For" },
	requestTitlePlaceholder: { id: `${id}.requestTitlePlaceholder`, defaultMessage: "Request title" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Request can't be saved. The following changes need to be made:",
	},
	staleFormError: {
		id: `${id}.staleFormError`,
		defaultMessage: "The form template has been updated. Please try again.",
	},
	productServiceSectionTitle: {
		id: `${id}.productServiceSectionTitle`,
		defaultMessage: "Product / Service",
	},
	addToRequest: { id: `${id}.addToRequest`, defaultMessage: "Add to Request" },
	requestFormSectionTitle: {
		id: `${id}.components.RequestFormSection.requestFormSectionTitle`,
		defaultMessage: "Request form",
	},
	savedBeforeTitle: {
		id: `${id}.savedBeforeTitle`,
		defaultMessage: "This request had been saved already",
	},
	savedBeforeDescription: {
		id: `${id}.savedBeforeDescription`,
		defaultMessage: "What you changed since then isn't in it yet. Please add it to the request.",
	},
} satisfies Record<string, MessageDescriptor>;
