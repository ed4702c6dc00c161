import type { MessageDescriptor } from "react-intl";

const list = "features.SmsCommunication.views.ConversationList.";

export const messages = {
	ConversationList: { id: `${list}ConversationList`, defaultMessage: "Messages" },
	searchPlaceholder: { id: `${list}searchPlaceholder`, defaultMessage: "Search messages" },
	composeNewMessageButtonA11YLabel: {
		id: `${list}composeNewMessageButtonA11YLabel`,
		defaultMessage: "New Message",
	},
	unReadMessageA11lyLabel: { id: `${list}unReadMessageA11lyLabel`, defaultMessage: "Unread" },
	emptyList: {
		id: `${list}emptyList`,
		defaultMessage: "Texts with your clients will appear here",
	},
	emptyUnread: { id: `${list}emptyUnread`, defaultMessage: "You have read everything" },
	ukKycAction: { id: `${list}ukKycAction`, defaultMessage: "Register in Brisko online" },
	ukKycHardBlock: {
		id: `${list}ukKycHardBlock`,
		defaultMessage: "You can't send texts until your business is registered for texting.",
	},
	ukKycInReviewMessage: {
		id: `${list}ukKycInReviewMessage`,
		defaultMessage: "Your registration for texting is being reviewed.",
	},
	ukKycDraftOrRejectedMessage: {
		id: `${list}ukKycDraftOrRejectedMessage`,
		defaultMessage: "Your registration for texting needs your attention.",
	},
	ukKycNotStartedMessage: {
		id: `${list}ukKycNotStartedMessage`,
		defaultMessage: "Register your business to keep texting your clients.",
	},
} satisfies Record<string, MessageDescriptor>;
