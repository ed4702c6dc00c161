const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneySuccessStatus";

export default {
	[`${id}.buttonLabel`]: "Listo",
	[`${id}.sendAnother`]: "Enviar otra transferencia",
};
