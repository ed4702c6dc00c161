export const messages = {
	briskoAILabel: { id: "features.BriskoAI.briskoAILabel", defaultMessage: "Brisko AI" },
	betaFlag: { id: "features.BriskoAI.briskoAIBetaFlag", defaultMessage: "Beta" },
	tapToChat: { id: "features.BriskoAI.taptoChat", defaultMessage: "Tap to type" },
	tapToVoice: { id: "features.BriskoAI.tapToVoice", defaultMessage: "Tap to talk" },
	loading: { id: "features.BriskoAI.loading", defaultMessage: "Loading" },
	muted: { id: "features.BriskoAI.muted", defaultMessage: "Muted" },
	mute: { id: "features.BriskoAI.mute", defaultMessage: "Mute" },
	unmute: { id: "features.BriskoAI.unmute", defaultMessage: "Unmute" },
	thinking: { id: "features.BriskoAI.thinking", defaultMessage: "Thinking..." },
	finishing: { id: "features.BriskoAI.finishing", defaultMessage: "Finishing..." },
	consentTitle: {
		id: "features.BriskoAI.consentTitle",
		defaultMessage: "Talk with the assistant through {provider}?",
	},
	consentText: {
		id: "features.BriskoAI.consentText",
		defaultMessage:
			"{provider} gets your voice, your team’s names, and the clients and work that you talk about.",
	},
	consentAllow: { id: "features.BriskoAI.consentAllow", defaultMessage: "Allow" },
	consentLater: { id: "features.BriskoAI.consentLater", defaultMessage: "Not Now" },
	consentPolicy: { id: "features.BriskoAI.consentPolicy", defaultMessage: "Privacy Policy" },
	microphoneUnavailable: {
		id: "features.BriskoAI.microphoneUnavailable",
		defaultMessage: "Could not access microphone",
	},
	notCreated: {
		id: "features.BriskoAI.notCreated",
		defaultMessage: "What you asked for may not have been created. Please check.",
	},
	notDone: {
		id: "features.BriskoAI.notDone",
		defaultMessage: "What you confirmed may not have been done. Please check.",
	},
	savedInPart: {
		id: "features.BriskoAI.savedInPart",
		defaultMessage: "Part of what you said may not have been saved. Please check.",
	},
	otherCreated: {
		id: "features.BriskoAI.otherCreated",
		defaultMessage: "What you had said before your correction was created, too. Please check.",
	},
	voiceGreeting: {
		id: "features.BriskoAI.voiceGreeting",
		defaultMessage: "Hi, how can I help you?",
	},
	limitedVersion: {
		id: "features.BriskoAI.limitedVersion",
		defaultMessage: "Brisko AI is limited in this version.",
	},
	updateVersion: { id: "features.BriskoAI.updateVersion", defaultMessage: "Update to resolve" },
	close: { id: "features.BriskoAI.close", defaultMessage: "Close" },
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
	genericErrorMessage: {
		id: "features.BriskoAI.briskoAssistantGenericErrorMessage",
		defaultMessage: "Something went wrong",
	},
	outOfReach: {
		id: "features.BriskoAI.outOfReach",
		defaultMessage: "No answers get through on this network. Another one may let you type here.",
	},
	explanationOverlayTitle: {
		id: "features.BriskoAI.explanationOverlayTitle",
		defaultMessage: "Not quite what you asked?",
	},
	unexpectedError: {
		id: "features.BriskoAI.unexpectedError",
		defaultMessage: "We encountered an unexpected error answering your question. Try again.",
	},
	emptyChat: {
		id: "features.BriskoAI.emptyChat",
		defaultMessage: "Ask about your clients, your work or your money.",
	},
	emptySupportChat: {
		id: "features.BriskoAI.emptySupportChat",
		defaultMessage: "Tell us what you need help with. Our team takes over when you ask for it.",
	},
	askQuestion: { id: "features.BriskoAI.askQuestion", defaultMessage: "Ask a question..." },
	send: { id: "features.BriskoAI.send", defaultMessage: "Send" },
	retry: { id: "features.BriskoAI.retry", defaultMessage: "Retry" },
	resending: { id: "features.BriskoAI.resending", defaultMessage: "Resending..." },
	feedbackTitle: { id: "features.BriskoAI.feedbackTitle", defaultMessage: "Feedback" },
	feedbackQuestion: {
		id: "features.BriskoAI.feedbackQuestion",
		defaultMessage: "How was your experience?",
	},
	feedbackComment: {
		id: "features.BriskoAI.feedbackComment",
		defaultMessage: "Enter your comments",
	},
	feedbackSubmit: { id: "features.BriskoAI.feedbackSubmit", defaultMessage: "Submit" },
	feedbackSubmitted: {
		id: "features.BriskoAI.feedbackSubmitted",
		defaultMessage: "Feedback submitted",
	},
	feedbackFailed: {
		id: "features.BriskoAI.feedbackFailed",
		defaultMessage: "Failed to submit feedback",
	},
	confirmTask: {
		id: "features.BriskoAI.confirmTask",
		defaultMessage: "Do you want the assistant to do this?",
	},
	taskRecord: {
		id: "features.BriskoAI.taskRecord",
		defaultMessage:
			"{type, select, Client {Client} Invoice {Invoice #{number}} Job {Job #{number}} Quote {Quote #{number}} Request {Request} Task {Task} other {Visit}}",
	},
	doTask: { id: "features.BriskoAI.doTask", defaultMessage: "Do it" },
	readOn: { id: "features.BriskoAI.readOn", defaultMessage: "Read on" },
	declineTask: { id: "features.BriskoAI.declineTask", defaultMessage: "Don't" },
	yes: { id: "features.BriskoAI.yes", defaultMessage: "Yes" },
	no: { id: "features.BriskoAI.no", defaultMessage: "No" },
};
