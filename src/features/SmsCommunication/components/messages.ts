import type { MessageDescriptor } from "react-intl";

const list = "features.SmsCommunication.views.ConversationList.";

export const messages = {
	conversationListTitleDpnRegistrationProcessing: {
		id: `${list}conversationListTitleDpnRegistrationProcessing`,
		defaultMessage: "Registration in progress",
	},
	conversationListDpnRegistrationProcessing: {
		id: `${list}conversationListDpnRegistrationProcessing`,
		defaultMessage:
			"Phone companies are checking your business's texting number. You can text your clients as soon as they have finished.",
	},
	learnMore: { id: `${list}learnMore`, defaultMessage: "Learn More" },
} satisfies Record<string, MessageDescriptor>;
