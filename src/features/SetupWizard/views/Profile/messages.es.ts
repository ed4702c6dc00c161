export default {
	"features.SetupWizard.views.Profile.SetupWizard.Profile.subheadingText":
		"Con tu nombre y tu número configuraremos tu cuenta y personalizaremos tu experiencia.",
	"features.SetupWizard.views.Profile.SetupWizard.Profile.namePlaceholder": "Nombre completo",
	"features.SetupWizard.views.Profile.SetupWizard.Profile.phoneNumberLabel": "Número de teléfono",
	"features.SetupWizard.views.Profile.SetupWizard.Profile.smsMarketingDescription":
		"Acepto recibir mensajes SMS automáticos de Brisko, incluidas novedades y ofertas. Pueden aplicarse tarifas de mensajes y datos. La frecuencia de los mensajes varía. Responde HELP para obtener ayuda y STOP para cancelar. Consulta nuestra ",
	"features.SetupWizard.views.Profile.SetupWizard.Profile.privacyPolicyLabel":
		"Política de privacidad",
	"features.SetupWizard.views.Profile.SetupWizard.Profile.termsOfServiceLabel":
		"Condiciones del servicio.",
};
