const view = "features.SmsCommunication.views.Conversation.";
const sheet = `${view}components.MoreActionsSheet.`;

export default {
	[`${view}messageSent`]: "Mensaje enviado",
	[`${view}textNotSent`]: "Tu mensaje para {name} no se envió",
	[`${view}textMaybeNotSent`]: "Es posible que tu mensaje para {name} no se haya enviado",
	[`${view}conversation`]: "Conversación",
	[`${view}conversationFetcherError`]: "No se pudo cargar la conversación.",
	[`${view}conversationLookupError`]: "No se pudo cargar ni crear la conversación.",
	[`${view}moreActions`]: "Más acciones",
	[`${sheet}markUnread`]: "Marcar como no leído",
	[`${sheet}viewClient`]: "Ver cliente",
	[`${sheet}markAsUnreadError`]: "No se pudo marcar como no leído. Inténtalo de nuevo.",
	[`${sheet}markAsUnreadConnectionError`]: "No hay conexión. Revisa tu conexión a internet.",
};
