const id = "features.MoneyManagement.views.IssueCard.components.Result";

export default {
	[`${id}.successTitle`]: "Se agregó la tarjeta de {cardHolderFirstName}",
	[`${id}.successMessage`]: "Te avisaremos cuando la tarjeta esté lista y en camino.",
	[`${id}.successButton`]: "Listo",
	[`${id}.errorButton`]: "Reintentar",
	[`${id}.errorTitle`]: "No pudimos emitir la tarjeta en este momento",
	[`${id}.errorMessage`]: "Inténtalo de nuevo o escribe a soporte: ",
	[`${id}.mayHaveBeenAdded`]: "Es posible que la tarjeta se haya agregado",
	[`${id}.lookFirst`]: "Revisa tus tarjetas antes de volver a intentarlo.",
	[`${id}.earlierTitle`]: "Tu intento anterior ya agregó la tarjeta de {cardHolderFirstName}",
	[`${id}.earlierMessage`]: "No se pidió ninguna otra tarjeta.",
};
