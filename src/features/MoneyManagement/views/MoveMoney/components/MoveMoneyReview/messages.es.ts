const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneyReview";

export default {
	[`${id}.sendButtonLabel`]: "Transferir fondos",
	[`${id}.sendingButtonLabel`]: "Transfiriendo fondos",
	[`${id}.errorTitle`]: "Algo salió mal",
	[`${id}.errorMessage`]: "No se pudo enviar; vuelve a intentarlo",
	[`${id}.mayHaveGoneThrough`]:
		"Puede que tu transferencia se haya realizado. Revisa tus movimientos antes de volver a enviarla.",
	[`${id}.earlierTitle`]: "Tu transferencia anterior se realizó",
	[`${id}.earlierMessage`]: "{amount} está en camino. No se envió nada más.",
	[`${id}.descriptionPlaceholder`]: "Escribe una descripción (opcional)",
};
