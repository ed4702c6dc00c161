const list = "features.SmsCommunication.views.ConversationList.";

export default {
	[`${list}conversationListTitleDpnRegistrationProcessing`]: "Registro en curso",
	[`${list}conversationListDpnRegistrationProcessing`]:
		"Las compañías telefónicas están revisando el número de mensajes de tu empresa. Podrás escribir a tus clientes en cuanto terminen.",
	[`${list}learnMore`]: "Más información",
};
