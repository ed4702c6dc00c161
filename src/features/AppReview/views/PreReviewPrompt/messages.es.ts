const id = "features.AppReview.views.PreReviewPrompt.components";

export default {
	[`${id}.Survey.surveyHeader`]: "¿Cómo lo estamos haciendo?",
	[`${id}.Survey.surveyDescription`]:
		"{userFirstName}, ¡nos encantaría saber si Brisko te facilita las cosas!",
	[`${id}.Survey.loveIt`]: "Me encanta",
	[`${id}.Survey.needsWork`]: "Hay que mejorar",
	[`${id}.FeedbackPrompt.feedbackHeader`]: "Cuéntanos",
	[`${id}.FeedbackPrompt.feedbackDescription`]:
		"Tus comentarios son esenciales para mejorar Brisko. Cuéntanos lo que piensas.",
	[`${id}.FeedbackPrompt.leaveFeedback`]: "Dejar comentarios",
	[`${id}.FeedbackPrompt.cancelMessage`]: "Cancelar",
};
