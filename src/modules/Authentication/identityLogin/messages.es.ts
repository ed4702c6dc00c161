export default {
	"modules.Authentication.loginError": "Error al iniciar sesión",
	"modules.Authentication.invalidLogin": "El usuario o la contraseña no son correctos.",
	"modules.Authentication.accountBlocked": "Cuenta bloqueada",
	"modules.Authentication.somethingWrong": "Algo salió mal. Inténtalo de nuevo más tarde.",
};
