const id = "features.MoneyManagement.views.MoneyHome";

export default {
	[`${id}.pageTitle`]: "Dinero",
	[`${id}.transactionsTabTitle`]: "Movimientos",
	[`${id}.cardsTabTitle`]: "Tarjetas",
	[`${id}.moveMoneyAccessibilityLabel`]: "mover dinero",
	[`${id}.moveMoneyUnavailable`]: "No se puede mover dinero",
	[`${id}.insufficientFunds`]: "No tienes fondos suficientes. No se puede mover dinero.",
	[`${id}.dailyTransactionLimit`]: "Llegaste a tu límite diario. No se puede mover dinero.",
};
