const id = "features.MoneyManagement.views.SignUpAddressConfirmation.components.ChangeAddressForm";

export default {
	[`${id}.confirmCardDetailsHeading`]: "Confirma los datos de la tarjeta",
	[`${id}.confirmCardDetailsSubHeading`]:
		"Estamos preparando el envío de tu tarjeta. Confirma tus datos:",
	[`${id}.shippingAddressPlaceholder`]: "Dirección de envío",
	[`${id}.briskoMoneyTermsAndConditions`]: "Al completar tu solicitud, aceptas nuestras ",
	[`${id}.briskoMoneyTermsAndConditionsLinkText`]: "Condiciones del servicio",
	[`${id}.completeFormButtonLabel`]: "Completar",
};
