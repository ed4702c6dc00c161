const id = "features.MoneyManagement.views.ManageAccount.components.AdditionalInfo";

export default {
	[`${id}.atmWithdrawalTitle`]: "Retiros en cajeros",
	[`${id}.atmWithdrawalOverlayTitle`]: "Retiros en cajeros",
	[`${id}.atmWithdrawalInformation`]:
		"Saca efectivo con tu tarjeta de gasto en cualquier cajero que acepte Visa. ",
	[`${id}.atmHyperlinkCopy`]: "Buscar un cajero",
	[`${id}.atmDisclaimerCopy`]:
		"Hasta {maxATMWithdrawalLimit} al día por tarjeta. El dueño del cajero puede cobrar una comisión.",
	[`${id}.viewCardsButton`]: "Ver tarjetas",
	[`${id}.supportTitle`]: "Ayuda",
	[`${id}.complaintsTitle`]: "Quejas",
	[`${id}.complaintsMessage`]:
		"¿Algo va mal con tu cuenta o una tarjeta? Escríbenos a {supportEmail} y lo revisaremos.",
};
