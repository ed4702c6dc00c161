export default {
	"components.Form.notLoaded":
		"Aún no se cargó: {names}. Se pedirá otra vez antes de guardar o enviar.",
	"components.Form.goOnWithout": "¿Continuar sin {names}?",
	"components.Form.goOnWithoutDetails": "No se pudo cargar, así que faltaría.",
	"components.Form.goBack": "Volver",
	"components.Form.goOn": "Continuar",
	"components.Form.missing.messageText": "el texto del mensaje",
	"components.Form.missing.jobDetails": "el título y las instrucciones del trabajo",
	"components.Form.missing.jobForms": "formularios de trabajo",
	"components.Form.missing.customFields": "campos personalizados",
	"components.Form.missing.copiedFields": "lo que se toma del cliente",
	"components.Form.missing.paymentOptions": "formas de pago",
	"components.Form.missing.paymentMethodOnFile": "si se exige un método de pago",
	"components.Form.missing.reviews": "reseñas",
	"components.Form.missing.reviewRequest": "si se pide una reseña",
};
