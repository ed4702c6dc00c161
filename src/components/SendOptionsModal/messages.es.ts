export default {
	"modules.PortelloReview.sendByTextMessage": "Enviar por mensaje de texto",
	"modules.PortelloReview.sendByEmail": "Enviar por correo electrónico",
};
