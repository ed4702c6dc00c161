export default {
	"features.Client.views.ClientView.phoneContactA11yLabel": "Llamar al cliente",
	"features.Client.views.ClientView.smsContactA11yLabel": "Enviar un mensaje al cliente",
};
