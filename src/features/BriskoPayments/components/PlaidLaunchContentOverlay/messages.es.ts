export default {
	"features.BriskoPayments.views.PlaidLaunch.PlaidLaunchContentOverlay.plaidLaunchContentOverlayTitle":
		"¿Por qué Plaid?",
	"features.BriskoPayments.views.PlaidLaunch.PlaidLaunchContentOverlay.plaidLaunchContentOverlayMessage":
		"Plaid, nuestro socio verificado, conecta tu banco de forma segura sin que escribas los datos: ahorras tiempo y proteges tu información.",
	"features.BriskoPayments.views.PlaidLaunch.PlaidLaunchContentOverlay.fastAndSecureTitle":
		"Rápido y seguro",
	"features.BriskoPayments.views.PlaidLaunch.PlaidLaunchContentOverlay.fastandSecureMessage":
		"Conéctate al instante entrando a tu banco por el portal seguro de Plaid.",
	"features.BriskoPayments.views.PlaidLaunch.PlaidLaunchContentOverlay.easySetupTitle":
		"Fácil de configurar",
	"features.BriskoPayments.views.PlaidLaunch.PlaidLaunchContentOverlay.easySetupMessage":
		"Sigue unos sencillos pasos y todo quedará listo.",
	"features.BriskoPayments.views.PlaidLaunch.PlaidLaunchContentOverlay.accurateTitle":
		"Sin errores",
	"features.BriskoPayments.views.PlaidLaunch.PlaidLaunchContentOverlay.accurateMessage":
		"No tienes que preocuparte por si escribiste bien los datos del banco.",
};
