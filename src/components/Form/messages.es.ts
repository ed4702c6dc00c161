export default {
	"components.Form.notLoaded":
		"Todavía sin cargar: {names}. Lo intentaremos de nuevo antes de guardar o enviar.",
	"components.Form.goOnWithout": "¿Continuar sin {names}?",
	"components.Form.goOnWithoutDetails":
		"Esto todavía no se ha cargado. Si continúas, no se incluirá.",
	"components.Form.goBack": "Volver",
	"components.Form.goOn": "Continuar",
	"components.Form.missing.messageText": "el texto del mensaje",
	"components.Form.missing.jobDetails": "el título y las instrucciones del trabajo",
	"components.Form.missing.arrivalWindows": "tus franjas de llegada",
	"components.Form.missing.jobForms": "los formularios de trabajo",
	"components.Form.missing.customFields": "los campos personalizados",
	"components.Form.missing.copiedFields": "los datos que vienen del cliente",
	"components.Form.missing.paymentOptions": "tu configuración de pagos",
	"components.Form.missing.paymentMethodOnFile": "la configuración de formas de pago guardadas",
	"components.Form.missing.reviews": "tus reseñas",
	"components.Form.missing.reviewRequest": "la configuración de solicitudes de reseña",
	"components.Form.missing.requestForm": "el formulario de solicitud",
};
