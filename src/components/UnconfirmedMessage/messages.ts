/** For a text or an e-mail of which it is unknown whether it was sent. */
export const messages = {
	title: {
		id: "components.UnansweredMessage.unansweredTitle",
		defaultMessage: "Something went wrong. The message may have been sent.",
	},
	details: {
		id: "components.UnansweredMessage.unansweredDetails",
		defaultMessage: "Check with your client before you send it again.",
	},
};
