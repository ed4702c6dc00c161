export default {
	"features.User.components.UserContactDetailsCard.name": "Nombre completo",
	"features.User.components.UserContactDetailsCard.emailAddress": "Correo electrónico",
	"features.User.components.UserContactDetailsCard.phoneNumber": "Número de celular",
	"features.User.components.UserContactDetailsCard.requiredNameInputText":
		"El nombre no puede estar vacío",
};
