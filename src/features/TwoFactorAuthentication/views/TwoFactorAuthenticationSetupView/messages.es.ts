export default {
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.setupHeader":
		"Protege tu cuenta",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.setupMessage":
		"Te enviaremos un código para confirmar que eres tú",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.twoStepVerificationHelpCenterInfo":
		"Para saber más,",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.twoStepVerificationHelpCenterInfoLinkText":
		"visita nuestro Centro de ayuda",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.validatePhoneNumber":
		"Escribe un número de teléfono",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.sendCodeButtonLabel":
		"Enviar código",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.serverTwoFactorErrorTempPhone":
		"No se pudo actualizar el número de teléfono. Vuelve a intentarlo más tarde",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.phoneNumberPlaceholder":
		"Número de celular",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.validPhoneNumberRequired":
		"Número de teléfono no válido",
	"features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.defaultErrorMessage":
		"Algo salió mal. Vuelve a intentarlo.",
};
