export default {
	"features.BriskoPayments.views.ChargesEnabled.chargesEnabledTitle":
		"¡Tus clientes ya pueden pagar en línea!",
	"features.BriskoPayments.views.ChargesEnabled.chargesEnabledSubHeading":
		"Asegúrate de recibir lo que cobras",
	"features.BriskoPayments.views.ChargesEnabled.chargesEnabledAdditionalInformation":
		"Para terminar, conecta tu cuenta bancaria.",
	"features.BriskoPayments.views.ChargesEnabled.continueButtonLabel": "Continuar",
	"features.BriskoPayments.views.ChargesEnabled.continueButtonA11yLabel":
		"Continuar y conectar la cuenta bancaria",
	"features.BriskoPayments.views.ChargesEnabled.systemErrorMessage":
		"Algo salió mal. Vuelve a intentarlo.",
	"features.BriskoPayments.views.ChargesEnabled.imageLabel": "imagen",
};
