export default {
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verificationHeader":
		"Verifica tu número",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verificationMessage":
		"Enviamos un código de 6 dígitos a tu número terminado en {lastFourDigits}",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.tempPhoneVerificationHeader":
		"Verifica tu nuevo número",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.tempPhoneVerificationMessage":
		"Enviamos un código de 6 dígitos a tu nuevo número terminado en {lastFourDigits}",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.validateVerificationCodeLength":
		"Escribe 6 dígitos",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.twoStepVerificationHelpCenterInfo":
		"¿Tienes problemas?",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.twoStepVerificationHelpCenterInfoLinkText":
		"Visita nuestro Centro de ayuda",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.resendCode":
		"Reenviar el código",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verificationCodePlaceholder":
		"Código de verificación",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verificationCodeInputA11yLabel":
		"Escribe el código de verificación en dos pasos",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verifyButtonLabel":
		"Verificar",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.codeInvalidMessage":
		"Código incorrecto",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.codeExpiredMessage":
		"El código caducó",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verifyLimitReachedMessage":
		"La verificación está en pausa por varios intentos incorrectos. Vuelve a intentarlo en 10 minutos.",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.resendLimitReachedMessage":
		"Llegaste al límite de reenvíos. Vuelve a intentarlo en 10 minutos.",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.defaultErrorMessage":
		"Algo salió mal. Vuelve a intentarlo.",
};
