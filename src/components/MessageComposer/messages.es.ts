export default {
	"components.MessageComposer.ComposerSearchLabel": "Para:",
	"components.MessageComposer.SendToButtonLabel": "Enviar a {phoneNumber}",
	"components.MessageComposer.dismissRecipientButton": "Quitar destinatario",
};
