export default {
	"features.Request.views.RequestView.components.RequestActions.assessmentConfirmationAlreadySentWarning":
		"La confirmación de la reserva se envió el {sentAt}",
};
