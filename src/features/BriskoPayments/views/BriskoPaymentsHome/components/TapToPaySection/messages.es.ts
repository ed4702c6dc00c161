export default {
	"features.BriskoPayments.views.BriskoPaymentsHome.components.TapToPaySection.tapToPayTitle":
		"Activa Tap to Pay",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.TapToPaySection.tapToPayDescriptionIOS":
		"Acepta tarjetas y billeteras digitales en tu iPhone. Un administrador tiene que aceptar las condiciones una vez.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.TapToPaySection.tapToPayDescriptionAndroid":
		"Acepta tarjetas y billeteras digitales en tu teléfono. Para los iPhone de tu equipo, un administrador tiene que aceptar las condiciones una vez.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.TapToPaySection.enableNowTapToPay":
		"Activar ahora",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.TapToPaySection.tapToPayTermsApply":
		"Se aplican condiciones.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.TapToPaySection.tapToPayLearnMore":
		"Más información",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.TapToPaySection.defaultErrorMessage":
		"Algo salió mal. Vuelve a intentarlo.",
};
