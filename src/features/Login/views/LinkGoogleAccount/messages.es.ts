export default {
	"features.Login.views.LinkGoogleAccount.googleBriskoImage": "Imagen de Google y Brisko",
	"features.Login.views.LinkGoogleAccount.textAlmostDone": "Ya casi terminas",
	"features.Login.views.LinkGoogleAccount.textFinishLinking":
		"Inicia sesión a continuación para terminar de vincular tus cuentas de Google y Brisko.",
	"features.Login.views.LinkGoogleAccount.linkAccountsButton": "Vincular cuentas",
	"features.Login.views.LinkGoogleAccount.serverValidationError":
		"No se pudo vincular tu cuenta de Google.",
	"features.Login.views.LinkGoogleAccount.networkError":
		"Se produjo un error, vuelve a intentarlo más tarde",
	"features.Login.views.LinkGoogleAccount.components.LinkGoogleAccountFooter.signUpTextLabel":
		"¿No tienes una cuenta? ",
	"features.Login.views.LinkGoogleAccount.components.LinkGoogleAccountFooter.signUpLabel":
		"Regístrate",
};
