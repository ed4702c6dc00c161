export default {
	"features.BriskoPayments.views.StripeLaunch.systemErrorMessage":
		"Algo salió mal. Vuelve a intentarlo.",
	"features.BriskoPayments.views.StripeLaunch.stripeLaunchTitle": "Cuéntanos de tu negocio",
	"features.BriskoPayments.views.StripeLaunch.submitInformationDetails":
		"Para cobrar en línea, da los datos de tu negocio a Stripe, nuestro socio externo y seguro para procesar pagos.",
	"features.BriskoPayments.views.StripeLaunch.consentText": "Al continuar, aceptas la ",
	"features.BriskoPayments.views.StripeLaunch.dataProcessingPolicyOverlayLink":
		"política de tratamiento de datos de Brisko",
	"features.BriskoPayments.views.StripeLaunch.openStripeButtonLabel": "Continuar",
	"features.BriskoPayments.views.StripeLaunch.openStripeButtonA11yLabel": "Continuar",
	"features.BriskoPayments.views.StripeLaunch.dataProcessingPolicy":
		"Política de tratamiento de datos",
	"features.BriskoPayments.views.StripeLaunch.dataProcessingPolicyText":
		"Brisko puede recurrir a proveedores externos para verificar a los clientes que usan Brisko Payments. Para saber más sobre cómo Brisko protege tu privacidad, lee nuestra ",
	"features.BriskoPayments.views.StripeLaunch.privacyPolicyLink": "política de privacidad",
};
