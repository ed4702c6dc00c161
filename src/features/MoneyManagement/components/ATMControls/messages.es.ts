const id = "features.MoneyManagement.components.ATMControls";

export default {
	[`${id}.switchLabel`]: "Retiros en cajeros",
	[`${id}.amountLabel`]: "Límite diario",
	[`${id}.atmLimitRequiredValidation`]: "El límite es obligatorio",
	[`${id}.atmLimitRangeValidation`]: "Elige un límite de $1.00 a {maxATMWithdrawalLimit}",
};
