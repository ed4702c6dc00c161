export default {
	"navigation.links.notOpened": "No hubo conexión para abrir esta página",
	"navigation.links.notForYou": "No tienes acceso a esta página",
	"navigation.links.invitationUsed": "Esta invitación ya fue aceptada",
	"navigation.links.invitationIncomplete":
		"A esta invitación le falta tu correo electrónico. Pídele a tu administrador que lo agregue.",
	"navigation.links.logoutToJoin": "¿Cerrar sesión para aceptar la invitación?",
	"navigation.links.logout": "Cerrar sesión",
	"navigation.links.invitationUnknown": "Esta invitación ya no es válida",
	"navigation.links.invitationUnanswered": "No se pudo comprobar tu invitación",
	"navigation.links.stillSignedIn": "Tu sesión sigue abierta.",
	"navigation.links.openInvitationAgain":
		"Tu sesión sigue abierta. Abre la invitación de nuevo cuando vuelvas a tener conexión.",
};
