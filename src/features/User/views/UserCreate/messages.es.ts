export default {
	"features.User.views.UserCreate.UserCreate": "Agregar usuario",
	"features.User.views.UserCreate.serverValidationError":
		"No se puede guardar el usuario. Hay que hacer estos cambios:",
	"features.User.views.UserCreate.saveButtonLabel": "Enviar invitación",
};
