export default {
	"features.BriskoPayments.views.WelcomeScreen.welcomeScreenTitle":
		"¡Te damos la bienvenida a Brisko Payments!",
	"features.BriskoPayments.views.WelcomeScreen.finishButtonLabel": "Terminar",
	"features.BriskoPayments.views.WelcomeScreen.finishButtonA11yLabel": "Terminar",
	"features.BriskoPayments.views.WelcomeScreen.allSetMessage": "Todo listo",
	"features.BriskoPayments.views.WelcomeScreen.additionalInformation":
		"Envía facturas y presupuestos para que te paguen en línea. Tras el período inicial de autorización, recibirás los pagos en tu cuenta bancaria en un plazo de 2 días hábiles. ",
	"features.BriskoPayments.views.WelcomeScreen.learnMoreMessage":
		"Infórmate sobre los plazos de los depósitos.",
	"features.BriskoPayments.views.WelcomeScreen.systemErrorMessage":
		"Algo salió mal. Vuelve a intentarlo.",
	"features.BriskoPayments.views.WelcomeScreen.imageLabel": "imagen",
};
