const id = "features.MoneyManagement.components.BusinessNameOnCard";

export default {
	[`${id}.businessNamePlaceholder`]: "Nombre de la empresa impreso en la tarjeta",
	[`${id}.businessNameCheckboxLabel`]:
		"Quiero imprimir el nombre de mi empresa en mis tarjetas de gasto",
	[`${id}.nameOnCardMax24`]: "El nombre de la empresa impreso no puede pasar de 24 caracteres",
	[`${id}.businessNameInvaldCharacters`]: "El nombre no puede llevar caracteres especiales",
	[`${id}.businessNameRequired`]:
		"Escribe el nombre de tu empresa o elige no imprimirlo en tus tarjetas",
};
