const list = "features.SmsCommunication.views.ConversationList.";

export default {
	[`${list}ConversationList`]: "Mensajes",
	[`${list}searchPlaceholder`]: "Buscar mensajes",
	[`${list}composeNewMessageButtonA11YLabel`]: "Mensaje nuevo",
	[`${list}unReadMessageA11lyLabel`]: "No leído",
	[`${list}emptyList`]: "Los mensajes con tus clientes aparecerán aquí",
	[`${list}emptyUnread`]: "Ya leíste todo",
	[`${list}ukKycAction`]: "Registrarse en Brisko en línea",
	[`${list}ukKycHardBlock`]:
		"No puedes enviar mensajes hasta que tu empresa esté registrada para ello.",
	[`${list}ukKycInReviewMessage`]: "Se está revisando tu registro para enviar mensajes.",
	[`${list}ukKycDraftOrRejectedMessage`]: "Tu registro para enviar mensajes necesita tu atención.",
	[`${list}ukKycNotStartedMessage`]:
		"Registra tu empresa para seguir enviando mensajes a tus clientes.",
};
