export default {
	"features.User.views.UserProfileEdit.editProfileHeader": "Perfil",
	"features.User.views.UserProfileEdit.editManagedUserHeader": "Editar usuario",
	"features.User.views.UserProfileEdit.namePlaceholder": "Nombre completo",
	"features.User.views.UserProfileEdit.nameRequired": "El nombre es obligatorio",
	"features.User.views.UserProfileEdit.emailAddressPlaceholder": "Correo electrónico",
	"features.User.views.UserProfileEdit.phoneNumberPlaceholder": "Número de celular",
	"features.User.views.UserProfileEdit.validPhoneNumberRequired":
		"Escribe un número de celular válido",
	"features.User.views.UserProfileEdit.validEmailRequired":
		"Hace falta un correo electrónico válido",
	"features.User.views.UserProfileEdit.saveButtonLabel": "Guardar perfil",
	"features.User.views.UserProfileEdit.saveManagedUserButtonLabel": "Guardar usuario",
	"features.User.views.UserProfileEdit.serverValidationError":
		"No se puede actualizar el perfil. Hay que hacer estos cambios:",
	"features.User.views.UserProfileEdit.serverTwoFactorError":
		"El correo electrónico y el teléfono no se pueden cambiar sin la verificación en dos pasos. Haz estos cambios en Brisko Online",
	"features.User.views.UserProfileEdit.serverTwoFactorErrorTempPhone":
		"No se pudo cambiar el teléfono. Inténtalo de nuevo más tarde",
	"features.User.views.UserProfileEdit.closeAccountTitle": "Cerrar la cuenta",
	"features.User.views.UserProfileEdit.closeAccountDescription":
		"El cierre de la cuenta es definitivo. No podrás volver a entrar en ella",
	"features.User.views.UserProfileEdit.profileSaved": "Perfil guardado",
	"features.User.views.UserProfileEdit.managedUserSaved": "Usuario guardado",
	"features.User.views.UserProfileEdit.passwordChangeTitle": "Cambiar la contraseña",
	"features.User.views.UserProfileEdit.passwordChangeMessage":
		"Enviar a tu correo un enlace para cambiarla",
	"features.User.views.UserProfileEdit.passwordResetToast":
		"Enlace para cambiar la contraseña enviado a ",
	"features.User.views.UserProfileEdit.customizePermissionsMessage":
		"Para cambiar los permisos, ve a {permissionsLink} del usuario en la configuración de Brisko Online.",
	"features.User.views.UserProfileEdit.permissionsLink": "Permisos",
	"features.User.views.UserProfileEdit.roleLabel": "Función",
	"features.User.views.UserProfileEdit.roleAdministrator": "Administrador",
	"features.User.views.UserProfileEdit.roleCustom": "Personalizada",
	"features.User.views.UserProfileEdit.roleDispatcher": "Coordinador",
	"features.User.views.UserProfileEdit.roleWorkerLimitedAccess": "Trabajador (acceso limitado)",
	"features.User.views.UserProfileEdit.roleWorkerStandardAccess": "Trabajador (acceso estándar)",
	"features.User.views.UserProfileEdit.roleManager": "Gerente",
};
