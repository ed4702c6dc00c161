export const messages = {
	cardTitle: {
		id: "components.ClientMessage.ClientMessageCard.cardTitle",
		defaultMessage: "Client message",
	},
};

export const editMessages = {
	title: {
		id: "components.ClientMessage.ClientMessageEdit.ClientMessageEdit",
		defaultMessage: "Client message",
	},
	placeholder: {
		id: "components.ClientMessage.ClientMessageEdit.placeholder",
		defaultMessage: "Client message",
	},
	saveButtonLabel: {
		id: "components.ClientMessage.ClientMessageEdit.saveButtonLabel",
		defaultMessage: "Save Message",
	},
	removeText: {
		id: "components.ClientMessage.ClientMessageEdit.removeMessage",
		defaultMessage: "Remove message",
	},
	removeConfirmTitle: {
		id: "components.ClientMessage.ClientMessageEdit.removeConfirmTitle",
		defaultMessage: "Are you sure you want to remove this client message?",
	},
	removeConfirmMessage: {
		id: "components.ClientMessage.ClientMessageEdit.removeConfirmMessage",
		defaultMessage: "This will be permanently deleted",
	},
	serverValidationError: {
		id: "components.ClientMessage.ClientMessageEdit.serverValidationError",
		defaultMessage: "Client message can't be saved. The following changes need to be made:",
	},
};
