export default {
	"features.Landing.views.briskoDescription":
		"Más de 200,000 profesionales de servicios en más de 50 sectores confían en Brisko",
	"features.Landing.components.LandingButtons.signUpLabel": "Regístrate gratis",
	"features.Landing.components.LandingButtons.logInLabel": "Iniciar sesión",
	"features.Landing.components.LandingButtons.LoginDefaultAccessibilityLabel": "Iniciar sesión",
	"features.Landing.components.LandingButtons.joinTeamLabel": "¿Te unes a un equipo?",
	"features.Landing.components.JoinTeamOverlay.joinTeamOverlayTitle": "Unirte a un equipo",
	"features.Landing.components.JoinTeamOverlay.joinTeamCopyDescription":
		"Si eres parte de un equipo, tu empresa te enviará una invitación para unirte.",
	"features.Landing.components.JoinTeamOverlay.joinTeamCopyCTA":
		"¿No tienes una invitación? Pídesela a tu administrador.",
	"features.Landing.components.JoinTeamOverlay.joinTeamConfirmLabel": "Entendido",
};
