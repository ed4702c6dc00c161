const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneyForm";

export default {
	[`${id}.amountPlaceholder`]: "Monto",
	[`${id}.continueButtonLabel`]: "Continuar",
	[`${id}.amountBelowMinimumError`]: "Escribe un monto de más de $1.00",
	[`${id}.dailyLimitReached`]:
		"Supera el límite diario en {dailyLimitExcess}; escribe un monto menor",
	[`${id}.requiredAmount`]: "El monto es obligatorio",
	[`${id}.dailyExpressAchLimit`]: "Queda del límite diario exprés: {balance}",
	[`${id}.dailyStandardAchLimit`]: "Queda del límite diario estándar: {balance}",
	[`${id}.dailyLimitBalance`]: "Saldo que puedes enviar hoy: {balance}",
	[`${id}.exceedsAvailableExpressBalance`]:
		"Fondos insuficientes. Revisa que tienes suficiente para el monto y la comisión.",
	[`${id}.exceedsAvailableStandardBalance`]:
		"Fondos insuficientes. Revisa que tienes suficiente para el monto.",
	[`${id}.components.expressTransferFeeLabel`]: "Comisión de transferencia exprés",
};
