const id = "features.MoneyManagement.views.MoveMoney.components.TransferDetails";

export default {
	[`${id}.expressTransferFeeLabel`]: "Comisión de transferencia exprés",
	[`${id}.moveFromLabel`]: "De",
	[`${id}.moveToLabel`]: "A",
	[`${id}.spendAccount`]: "Cuenta de gastos",
	[`${id}.description`]: "Descripción",
};
