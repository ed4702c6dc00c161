export default {
	"navigation.links.notOpened": "No hubo conexión para abrir esta página",
	"navigation.links.notForYou": "No tienes acceso a esta página",
	"navigation.links.invitationUsed": "Esta invitación ya fue aceptada",
	"navigation.links.invitationUnknown": "Esta invitación ya no es válida",
	"navigation.links.invitationUnanswered": "No se pudo comprobar tu invitación",
	"navigation.links.stillSignedIn": "Tu sesión sigue abierta.",
	"navigation.links.openInvitationAgain":
		"Tu sesión sigue abierta. Abre la invitación de nuevo cuando vuelvas a tener conexión.",
};
