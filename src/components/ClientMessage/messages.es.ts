const edit = "components.ClientMessage.ClientMessageEdit";

export default {
	"components.ClientMessage.ClientMessageCard.cardTitle": "Mensaje para el cliente",
	[`${edit}.ClientMessageEdit`]: "Mensaje para el cliente",
	[`${edit}.placeholder`]: "Mensaje para el cliente",
	[`${edit}.saveButtonLabel`]: "Guardar mensaje",
	[`${edit}.removeMessage`]: "Quitar mensaje",
	[`${edit}.removeConfirmTitle`]: "¿Seguro que quieres quitar este mensaje para el cliente?",
	[`${edit}.removeConfirmMessage`]: "Se eliminará para siempre",
	[`${edit}.serverValidationError`]:
		"No se puede guardar el mensaje. Hay que cambiar lo siguiente:",
};
