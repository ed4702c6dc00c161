const id = "features.MoneyManagement.components.NameInputs";

export default {
	[`${id}.firstNamePlaceholder`]: "Nombre legal",
	[`${id}.lastNamePlaceholder`]: "Apellido legal",
	[`${id}.nameOnCardPlaceholder`]: "Nombre impreso en la tarjeta",
	[`${id}.nameOnCardAssistiveText`]: "Hasta 24 caracteres",
	[`${id}.firstNameRequired`]: "Escribe el nombre legal",
	[`${id}.lastNameRequired`]: "Escribe el apellido legal",
	[`${id}.nameOnCardRequired`]: "Escribe el nombre que irá impreso en la tarjeta",
	[`${id}.nameOnCardMax24`]: "El nombre impreso no puede pasar de 24 caracteres",
	[`${id}.nameOnCardInvalidCharacters`]: "Usa solo las letras de la A a la Z, apóstrofos y guiones",
};
