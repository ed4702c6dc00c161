const id = "features.MoneyManagement.views.IssueCard.components.ReviewAndConfirm";

export default {
	[`${id}.modalTitle`]: "Confirmar datos",
	[`${id}.legalNameTitle`]: "Nombre legal",
	[`${id}.nameOnCardTitle`]: "Nombre impreso en la tarjeta",
	[`${id}.dobTitle`]: "Fecha de nacimiento",
	[`${id}.phoneNumberTitle`]: "Número de teléfono",
	[`${id}.billingAddressTitle`]: "Dirección de facturación",
	[`${id}.shippingAddressTitle`]: "Dirección de envío",
	[`${id}.spendingLimitTitle`]: "Límite de gasto",
	[`${id}.atmTitle`]: "Retiro en cajeros",
	[`${id}.atmWithdrawInterval`]: "{limit} al día",
	[`${id}.atmDisabled`]: "Desactivado",
	[`${id}.saveButtonLabel`]: "Agregar tarjeta",
	[`${id}.backButtonLabel`]: "Atrás",
};
