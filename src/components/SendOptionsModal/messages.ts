export const messages = {
	sendByTextMessage: {
		id: "modules.PortelloReview.sendByTextMessage",
		defaultMessage: "Send by text message",
	},
	sendByEmail: { id: "modules.PortelloReview.sendByEmail", defaultMessage: "Send by email" },
};
