const name = "features.Client.components.ClientName";
const email = "features.Client.components.Email";
const phones = "features.Client.components.Phones";
const property = "features.Client.components.Property";
const tax = "features.Client.components.TaxRates";

export default {
	[`${name}.firstName`]: "Nombre",
	[`${name}.lastName`]: "Apellido",
	[`${name}.addCompanyName`]: "Agregar nombre de la empresa",
	[`${name}.companyName`]: "Nombre de la empresa",
	[`${name}.isCompany`]: "Usar el nombre de la empresa como nombre del cliente",
	[`${email}.addEmailAddress`]: "Agregar correo electrónico",
	[`${email}.addAnotherEmailAddress`]: "Agregar otro correo electrónico",
	[`${email}.additionalEmailHeader`]: "Correo electrónico adicional",
	[`${email}.defaultEmailAddress`]: "Correo electrónico predeterminado",
	[`${email}.emailAddress`]: "Correo electrónico",
	[`${email}.emailAddressRequired`]: "Escribe un correo electrónico",
	[`${email}.emailLabel`]: "Etiqueta",
	[`${email}.primaryEmailLabel`]:
		"Si lo haces predeterminado, todos los recordatorios automáticos al cliente se enviarán a este correo.",
	[`${email}.setPrimaryEmailLabel`]: "Usar como correo predeterminado",
	[`${phones}.addPhoneNumber`]: "Agregar número de teléfono",
	[`${phones}.addAnotherPhoneNumber`]: "Agregar otro número de teléfono",
	[`${phones}.additionalPhoneNumber`]: "Número de teléfono adicional",
	[`${phones}.defaultPhoneNumber`]: "Número de teléfono predeterminado",
	[`${phones}.phoneLabel`]: "Etiqueta",
	[`${phones}.phoneNumber`]: "Número de teléfono",
	[`${phones}.primaryPhoneLabel`]:
		"Si lo haces predeterminado, todos los recordatorios automáticos al cliente se enviarán a este número.",
	[`${phones}.phoneNumberRequired`]: "Escribe un número de teléfono",
	[`${phones}.receiveTextMsg`]: "Recibe mensajes de texto",
	[`${phones}.setPrimaryPhoneLabel`]: "Usar como número predeterminado",
	[`${property}.propertyAddress`]: "Dirección de la propiedad",
	[`${property}.billingAddress`]: "Dirección de facturación",
	[`${property}.billingAddressMatchesProperty`]:
		"La dirección de facturación coincide con la propiedad",
	[`${property}.addAdditionalPropertyInfo`]: "Agregar más información de la propiedad",
	"features.Client.components.AdditionalClientFields.addAdditionalInfo": "Agregar más información",
	[`${tax}.taxRate`]: "Impuesto",
	[`${tax}.default`]: "(Predeterminado)",
	[`${tax}.selectPlaceholder`]: "Seleccionar...",
};
