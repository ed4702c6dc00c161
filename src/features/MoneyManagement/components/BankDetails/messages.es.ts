const id = "features.MoneyManagement.components.BankDetails";

export default {
	[`${id}.checkingLabel`]: "Corriente",
	[`${id}.savingsLabel`]: "Ahorro",
};
