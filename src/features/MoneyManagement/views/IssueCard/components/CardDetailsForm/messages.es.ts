/**
 * Holds the Spanish texts of the card details step by their full message ids. The ids must equal
 * those in messages.ts, including the longer paths below "components", since a text is looked up
 * by its id.
 */
const id = "features.MoneyManagement.views.IssueCard.components.CardDetailsForm";

export default {
	[`${id}.backButtonLabel`]: "Atrás",
	[`${id}.saveButtonLabel`]: "Continuar",
	[`${id}.modalTitle`]: "Datos de la tarjeta",
	[`${id}.components.FormContent.formHeading`]: "Tarjeta física",
	[`${id}.components.FormContent.title`]: "Control de cajeros",
	[`${id}.components.FormContent.atmWithdrawalAmountSupportingText`]:
		"El límite incluye las comisiones del cajero.",
	[`${id}.components.FormContent.shippingAddressHeading`]: "Dirección de envío",
	[`${id}.components.FormContent.shippingAddressPlaceholder`]: "Dirección de envío",
	[`${id}.components.FormContent.components.SpendingControls.title`]: "Control de gastos",
};
