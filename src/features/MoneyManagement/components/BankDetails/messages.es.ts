const id = "features.MoneyManagement.components.BankDetails";

export default {
	[`${id}.checkingLabel`]: "Cheques",
	[`${id}.savingsLabel`]: "Ahorros",
};
