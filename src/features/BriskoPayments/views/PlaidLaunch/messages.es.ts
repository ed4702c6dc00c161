export default {
	"features.BriskoPayments.views.PlaidLaunch.plaidLaunchTitle":
		"Agrega tu banco para recibir los pagos",
	"features.BriskoPayments.views.PlaidLaunch.plaidLaunchSubheading": "Entra con tu acceso al banco",
	"features.BriskoPayments.views.PlaidLaunch.additionalInformation":
		"La forma más rápida y segura es conectar tu cuenta con tu acceso al banco, a través de nuestro socio financiero de confianza.",
	"features.BriskoPayments.views.PlaidLaunch.learnMoreMessage": "Más información sobre Plaid",
	"features.BriskoPayments.views.PlaidLaunch.plaidLaunchButton": "Conectar con mi banco",
	"features.BriskoPayments.views.PlaidLaunch.plaidLaunchButtonAccessibilityLabel":
		"Conectar con mi banco",
	"features.BriskoPayments.views.PlaidLaunch.enterDetailsManuallyButton": "Conectar a mano",
	"features.BriskoPayments.views.PlaidLaunch.enterDetailsManuallyButtonAccessibilityLabel":
		"Conectar a mano",
	"features.BriskoPayments.views.PlaidLaunch.defaultError": "Algo salió mal. Vuelve a intentarlo.",
};
