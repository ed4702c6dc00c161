export default {
	"features.BriskoPayments.views.LandingScreen.landingScreenSubheading": "Brisko Payments",
	"features.BriskoPayments.views.LandingScreen.landingScreenHeadingFasterVariant":
		"Cobra más rápido",
	"features.BriskoPayments.views.LandingScreen.landingScreenHeadingEasierVariant":
		"Cobra sin complicaciones",
	"features.BriskoPayments.views.LandingScreen.landingScreenHeadingElevatedVariant":
		"Mejora tu forma de cobrar",
	"features.BriskoPayments.views.LandingScreen.landingScreenDescriptionTextFasterVariant":
		"Tus clientes pagan con un toque en cuanto reciben la factura, y el dinero va directo a tu banco.",
	"features.BriskoPayments.views.LandingScreen.landingScreenDescriptionTextEasierVariant":
		"Sin cheques que recoger ni pagos que anotar: Brisko lleva la cuenta de quién ha pagado.",
	"features.BriskoPayments.views.LandingScreen.landingScreenDescriptionTextElevatedVariant":
		"Deja que tus clientes paguen presupuestos y facturas en línea, como más les convenga.",
	"features.BriskoPayments.views.LandingScreen.learnMoreMessage":
		"Más información sobre Brisko Payments",
	"features.BriskoPayments.views.LandingScreen.getStartedButtonLabel": "Comenzar",
	"features.BriskoPayments.views.LandingScreen.getStartedButtonAccessibilityLabel": "Comenzar",
	"features.BriskoPayments.views.LandingScreen.systemErrorMessage":
		"Algo salió mal. Vuelve a intentarlo.",
	"features.BriskoPayments.views.LandingScreen.imageLabel": "imagen",
	"features.BriskoPayments.views.LandingScreen.streamlinedPaymentsTitle": "Cobros más ágiles",
	"features.BriskoPayments.views.LandingScreen.streamlinedPaymentsDescriptionTextLindenUS":
		"Acepta tarjetas por {creditCardPercent} % + {creditCardCentsPerCharge} ¢ y pagos bancarios (ACH) por {achPercent} %. Sin cuotas mensuales.",
	"features.BriskoPayments.views.LandingScreen.streamlinedPaymentsDescriptionTextPebbleUS":
		"Acepta tarjetas por {creditCardPercent} % + {creditCardCentsPerCharge} ¢ y pagos bancarios (ACH) por {achPercent} %. Solo pagas cuando cobras.",
	"features.BriskoPayments.views.LandingScreen.streamlinedPaymentsDescriptionTextLindenCA":
		"Acepta tarjetas por {creditCardPercent} % + {creditCardCentsPerCharge} ¢. Sin cuotas mensuales.",
	"features.BriskoPayments.views.LandingScreen.streamlinedPaymentsDescriptionTextPebbleCA":
		"Acepta tarjetas por {creditCardPercent} % + {creditCardCentsPerCharge} ¢. Solo pagas cuando cobras.",
	"features.BriskoPayments.views.LandingScreen.getPaidAnytimeTitle": "Cobra a cualquier hora",
	"features.BriskoPayments.views.LandingScreen.getPaidAnytimeDescriptionTextUS":
		"Acepta tarjetas en el lugar de trabajo con el lector de Brisko por {cardReaderPercent} % + {cardReaderCentsPerCharge} ¢.",
	"features.BriskoPayments.views.LandingScreen.getPaidAnytimeDescriptionTextCA":
		"Tus clientes pueden pagar en línea a cualquier hora y desde cualquier lugar.",
	"features.BriskoPayments.views.LandingScreen.tapToPayDescriptionTitle": "Tap to Pay",
	"features.BriskoPayments.views.LandingScreen.tapToPayDescriptionText":
		"Acepta tarjetas y billeteras digitales en tu propio teléfono por {cardReaderPercent} % + {cardReaderCentsPerCharge} ¢. No necesitas nada más.",
	"features.BriskoPayments.views.LandingScreen.tapToPayTermsApply": "Se aplican condiciones.",
	"features.BriskoPayments.views.LandingScreen.tapToPayLearnMore": "Más información",
	"features.BriskoPayments.views.LandingScreen.guaranteePaymentTitle": "Pago garantizado",
	"features.BriskoPayments.views.LandingScreen.guaranteePaymentDescriptionText":
		"Guarda la tarjeta de un cliente y sus facturas se pagarán solas cuando venzan.",
	"features.BriskoPayments.views.LandingScreen.acceptTipsTitle": "Acepta propinas",
	"features.BriskoPayments.views.LandingScreen.acceptTipsDescriptionText":
		"Tus clientes pueden agradecer un buen trabajo al momento de pagar.",
};
