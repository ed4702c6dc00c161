import type { MessageDescriptor } from "react-intl";

const page = "features.SmsCommunication.views.SmsComposerPage.";
const renderer = `${page}components.SMSComposeMessageRenderer.`;

export const messages = {
	SmsComposerPage: { id: `${page}SmsComposerPage`, defaultMessage: "New message" },
	defaultEmptyState: {
		id: `${page}defaultEmptyState`,
		defaultMessage: "You don't have any clients yet.",
	},
	searchEmptyState: {
		id: `${page}searchEmptyState`,
		defaultMessage: 'No results found with "{searchTerm}"',
	},
	searchPlaceholder: {
		id: `${page}searchPlaceholder`,
		defaultMessage: "Search or enter a phone number",
	},
	searchResultListA11YLabel: {
		id: `${page}searchResultListA11YLabel`,
		defaultMessage: "Search results",
	},
	listHeaderText: { id: `${page}listHeaderText`, defaultMessage: "Recently active clients" },
	clientCreateButtonLabel: {
		id: `${page}clientCreateButtonLabel`,
		defaultMessage: "Create Client",
	},
	clientCreateButtonA11yLabel: {
		id: `${page}clientCreateButtonA11yLabel`,
		defaultMessage: "Create Client Button",
	},
	defaultError: {
		id: `${renderer}defaultError`,
		defaultMessage: "Failed to load or create a conversation.",
	},
} satisfies Record<string, MessageDescriptor>;
