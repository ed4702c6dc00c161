export default {
	"features.SignUp.views.SignUpView.signUpSubHeader": "Paso 1 de 3",
	"features.SignUp.views.SignUpView.signUpHeader": "Crea una cuenta",
	"features.SignUp.views.SignUpView.formSubmitButtonLabel": "Continuar",
	"features.SignUp.views.SignUpView.signUpErrorDefault": "No se pudo crear la cuenta.",
	"features.SignUp.views.SignUpView.networkError":
		"Se produjo un error, vuelve a intentarlo más tarde",
	"features.SignUp.views.SignUpView.components.SignUpFormContent.inputCompanyName":
		"Nombre de la empresa",
	"features.SignUp.views.SignUpView.components.SignUpFormContent.companyNameRequired":
		"Escribe el nombre de tu empresa",
	"features.SignUp.views.SignUpView.components.SignUpFooter.loginText": "¿Ya tienes una cuenta? ",
	"features.SignUp.views.SignUpView.components.SignUpFooter.loginCTA": "Inicia sesión",
	"features.SignUp.views.SignUpView.components.Auth0SignUpFooter.loginText":
		"¿Ya tienes una cuenta? ",
	"features.SignUp.views.SignUpView.components.Auth0SignUpFooter.loginCTA": "Inicia sesión",
	"features.SignUp.views.SignUpView.components.Auth0SignUpFooter.orText": "O",
	"features.SignUp.views.SignUpView.components.Auth0SignUpFooter.formSubmitButtonLabel":
		"Continuar",
	"features.SignUp.views.SignUpView.components.Auth0SignUpFooter.googleSignUpLabel":
		"Continuar con Google",
	"features.SignUp.views.SignUpView.components.Auth0SignUpFooter.appleSignUpLabel":
		"Continuar con Apple",
};
