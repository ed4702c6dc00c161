/**
 * Holds the Spanish texts of the cardholder step by their full message ids. Prefix and endings
 * must equal those in messages.ts, since a text is looked up by its id and not by its property
 * name.
 */
const id = "features.MoneyManagement.views.IssueCard.components.CardHolderDetailsForm";

export default {
	[`${id}.backButtonLabel`]: "Atrás",
	[`${id}.saveButtonLabel`]: "Continuar",
	[`${id}.modalTitle`]: "Datos del titular",
	[`${id}.teamMemberTitle`]: "Miembro del equipo",
	[`${id}.teamMemberRequired`]: "Elige a un miembro del equipo",
	[`${id}.billingAddressTitle`]: "Dirección de facturación",
	[`${id}.dateOfBirthPlaceholder`]: "Fecha de nacimiento",
	[`${id}.phoneNumberPlaceholder`]: "Número de teléfono",
	[`${id}.dobRequiredField`]: "Escribe la fecha de nacimiento",
	[`${id}.phoneNumberRequiredField`]: "Escribe un número de teléfono",
	[`${id}.phoneNumberInvalidField`]: "Escribe un número de teléfono de 10 dígitos",
};
