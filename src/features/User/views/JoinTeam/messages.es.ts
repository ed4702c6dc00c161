export default {
	"features.User.views.JoinTeam.continue": "Continuar",
	"features.User.views.JoinTeam.serverValidationError": "Se produjo un error:",
	"features.User.views.JoinTeam.forcedLogout":
		"Se cerró la sesión de tu otra cuenta para aceptar una nueva invitación.",
	"features.User.views.JoinTeam.additionalTOSText": " ",
	"features.User.views.JoinTeam.noInvitation":
		"¿No tienes una invitación? Pídesela a tu administrador.",
	"features.User.views.JoinTeam.noEmailAddress":
		"A tu invitación le falta tu correo electrónico. Pídele a tu administrador que lo agregue e inténtalo de nuevo.",
	"features.User.views.JoinTeam.components.ProfileHeading.greetings": "Hola, {name}",
	"features.User.views.JoinTeam.components.ProfileHeading.info":
		"te agregaron al equipo de {company}",
	"features.User.views.JoinTeam.components.ProfileHeading.infoNoCompany": "te agregaron al equipo",
	"features.User.views.JoinTeam.components.ProfileHeading.instruction":
		"Completa tu perfil a continuación",
};
