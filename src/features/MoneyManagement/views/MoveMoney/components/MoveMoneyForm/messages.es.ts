const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneyForm";

export default {
	[`${id}.amountPlaceholder`]: "Importe",
	[`${id}.continueButtonLabel`]: "Continuar",
	[`${id}.amountBelowMinimumError`]: "Escribe un importe de más de $1.00",
	[`${id}.dailyLimitReached`]:
		"Supera el límite diario en {dailyLimitExcess}; escribe un importe menor",
	[`${id}.requiredAmount`]: "El importe es obligatorio",
	[`${id}.dailyExpressAchLimit`]: "Queda del límite diario exprés: {balance}",
	[`${id}.dailyStandardAchLimit`]: "Queda del límite diario estándar: {balance}",
	[`${id}.dailyLimitBalance`]: "Saldo que puedes enviar hoy: {balance}",
	[`${id}.exceedsAvailableExpressBalance`]:
		"Fondos insuficientes. Comprueba que tienes suficiente para el importe y la comisión.",
	[`${id}.exceedsAvailableStandardBalance`]:
		"Fondos insuficientes. Comprueba que tienes suficiente para el importe.",
	[`${id}.components.expressTransferFeeLabel`]: "Comisión de transferencia exprés",
};
