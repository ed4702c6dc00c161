const id = "features.MoneyManagement.views.CardDetails.components.ATMWithdrawal";

export default {
	[`${id}.atmWithdrawalLimitTitle`]: "Retiro en cajeros",
	[`${id}.atmWithdrawalLimitDisplayText`]: "al día",
	[`${id}.atmWithdrawalLimitDisplayTextDefault`]: "Límite diario predeterminado",
	[`${id}.atmWithdrawalLimitDisplayTextDisabled`]: "Desactivado",
	[`${id}.components.ATMWithdrawalOverlayContent.withdrawalVisaATM`]:
		"Se puede retirar efectivo en cualquier cajero que acepte Visa. ",
	[`${id}.components.ATMWithdrawalOverlayContent.findATM`]: "Buscar un cajero",
	[`${id}.components.ATMWithdrawalOverlayContent.supportText`]:
		"Hasta {maxATMWithdrawalLimit} al día, incluidas las comisiones del cajero.",
	[`${id}.components.ATMWithdrawalOverlayContent.saveButtonLabel`]: "Guardar límite",
	[`${id}.components.ATMWithdrawalOverlayContent.errorMessage`]:
		"No se pudieron guardar los cambios. Inténtalo de nuevo.",
};
