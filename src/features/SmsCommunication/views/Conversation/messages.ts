import type { MessageDescriptor } from "react-intl";

const view = "features.SmsCommunication.views.Conversation.";
const sheet = `${view}components.MoreActionsSheet.`;

export const messages = {
	/** For screen readers only. */
	messageSent: {
		id: `${view}messageSent`,
		defaultMessage: "Message sent",
	},
	textNotSent: {
		id: `${view}textNotSent`,
		defaultMessage: "Your text to {name} wasn't sent",
	},
	textMaybeNotSent: {
		id: `${view}textMaybeNotSent`,
		defaultMessage: "Your text to {name} may not have been sent",
	},
	conversation: { id: `${view}conversation`, defaultMessage: "Conversation" },
	conversationFetcherError: {
		id: `${view}conversationFetcherError`,
		defaultMessage: "Failed to load conversation.",
	},
	conversationLookupError: {
		id: `${view}conversationLookupError`,
		defaultMessage: "Failed to load or create a conversation.",
	},
	moreActions: { id: `${view}moreActions`, defaultMessage: "More Actions" },
	markUnread: { id: `${sheet}markUnread`, defaultMessage: "Mark as Unread" },
	viewClient: { id: `${sheet}viewClient`, defaultMessage: "View Client" },
	markAsUnreadError: {
		id: `${sheet}markAsUnreadError`,
		defaultMessage: "Could not mark unread. Try again.",
	},
	markAsUnreadConnectionError: {
		id: `${sheet}markAsUnreadConnectionError`,
		defaultMessage: "Unable to connect. Please check your internet connection.",
	},
} satisfies Record<string, MessageDescriptor>;
