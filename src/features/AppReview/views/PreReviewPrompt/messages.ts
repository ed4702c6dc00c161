const id = "features.AppReview.views.PreReviewPrompt.components";

export const messages = {
	surveyHeader: { id: `${id}.Survey.surveyHeader`, defaultMessage: "How are we doing?" },
	surveyDescription: {
		id: `${id}.Survey.surveyDescription`,
		defaultMessage: "{userFirstName}, we'd love to know if Brisko is making things easier for you!",
	},
	loveIt: { id: `${id}.Survey.loveIt`, defaultMessage: "Love it" },
	needsWork: { id: `${id}.Survey.needsWork`, defaultMessage: "Needs work" },
	feedbackHeader: { id: `${id}.FeedbackPrompt.feedbackHeader`, defaultMessage: "Let us know" },
	feedbackDescription: {
		id: `${id}.FeedbackPrompt.feedbackDescription`,
		defaultMessage:
			"Feedback is crucial to continually improve Brisko, please share any feedback you have.",
	},
	leaveFeedback: { id: `${id}.FeedbackPrompt.leaveFeedback`, defaultMessage: "Leave Feedback" },
	cancelMessage: { id: `${id}.FeedbackPrompt.cancelMessage`, defaultMessage: "Cancel" },
};
