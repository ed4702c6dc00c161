const id = "features.MoneyManagement.views.TransactionReceipt";

export default {
	[`${id}.receiptError`]: "Algo salió mal",
	[`${id}.tryAgain`]: "Vuelve a intentarlo",
};
