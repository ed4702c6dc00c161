export const messages = {
	briskoAILabel: { id: "features.BriskoAI.briskoAILabel", defaultMessage: "Brisko AI" },
	betaFlag: { id: "features.BriskoAI.briskoAIBetaFlag", defaultMessage: "Beta" },
	tapToChat: { id: "features.BriskoAI.taptoChat", defaultMessage: "Tap to type" },
	tapToVoice: { id: "features.BriskoAI.tapToVoice", defaultMessage: "Tap to talk" },
	loading: { id: "features.BriskoAI.loading", defaultMessage: "Loading" },
	muted: { id: "features.BriskoAI.muted", defaultMessage: "Muted" },
	errorConnectingText: {
		id: "features.BriskoAI.errorConnectingText",
		defaultMessage: "Something went wrong, try again",
	},
	voiceUnavailable: {
		id: "features.BriskoAI.voiceUnavailable",
		defaultMessage: "Voice is currently unavailable.",
	},
	continueInTextChat: {
		id: "features.BriskoAI.continueInTextChat",
		defaultMessage: "Continue in text chat or try again later",
	},
	supportQuestionFollowup: {
		id: "features.BriskoAI.supportQuestionFollowup",
		defaultMessage: "Did that answer your question?",
	},
	feedbackError: {
		id: "features.BriskoAI.feedbackError",
		defaultMessage: "There was an error saving your feedback.",
	},
	feedbackHelped: { id: "features.BriskoAI.feedbackHelped", defaultMessage: "That helped." },
	connectToSupport: {
		id: "features.BriskoAI.connectToSupport",
		defaultMessage: "Connect with support.",
	},
	feedbackSaved: {
		id: "features.BriskoAI.feedbackSaved",
		defaultMessage: "Thanks for your feedback",
	},
	chatWithSuccess: { id: "features.BriskoAI.chatWithSuccess", defaultMessage: "Chat with Success" },
	genericErrorMessage: {
		id: "features.BriskoAI.briskoAssistantGenericErrorMessage",
		defaultMessage: "Something went wrong",
	},
	briskoAIA11YLabel: { id: "features.BriskoAI.briskoAIA11YLabel", defaultMessage: "Brisko AI" },
	explanationOverlayTitle: {
		id: "features.BriskoAI.explanationOverlayTitle",
		defaultMessage: "Not quite what you asked?",
	},
};

/** For answers that failed. */
export const GENERIC_ERROR_MESSAGE = messages.genericErrorMessage;
