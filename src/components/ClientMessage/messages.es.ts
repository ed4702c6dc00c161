export default {
	"components.ClientMessage.ClientMessageCard.cardTitle": "Mensaje para el cliente",
};
