export default {
	"features.Login.views.LoginView.loginHeader": "Iniciar sesión",
	"features.Login.views.LoginView.serverValidationError": "No se pudo iniciar sesión.",
	"features.Login.views.LoginView.formSubmitButtonLabel": "Iniciar sesión",
	"features.Login.views.LoginView.loadingItem": "Cargando",
	"features.Login.views.LoginView.networkError":
		"Se produjo un error. Inténtalo de nuevo más tarde.",
	"features.Login.views.LoginView.inviteAccepted":
		"Esta invitación ya se aceptó. Si no fuiste tú, comunícate con tu administrador.",
	"features.Login.hooks.googleLoginFailed":
		"No se pudo iniciar sesión con Google. Inténtalo de nuevo más tarde.",
	"features.Login.views.LoginView.components.LoginFooter.signUpLabel": "Regístrate",
	"features.Login.views.LoginView.components.LoginFooter.signUpTextLabel":
		"¿No tienes una cuenta? ",
	"features.Login.views.LoginView.components.LoginFooter.logInWithGoogleLabel":
		"Iniciar sesión con Google",
	"features.Login.components.CredentialsFormContent.forgotPasswordLabel":
		"¿Olvidaste tu contraseña?",
};
