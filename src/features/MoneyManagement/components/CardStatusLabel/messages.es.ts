const id =
	"features.MoneyManagement.views.CardDetails.components.DisplayBriskoMoneyCard.components";

export default {
	[`${id}.processingLabel`]: "En proceso",
	[`${id}.onItsWayLabel`]: "En camino",
	[`${id}.activeLabel`]: "Activa",
	[`${id}.inactiveLabel`]: "Inactiva",
	[`${id}.frozenLabel`]: "Congelada",
	[`${id}.lockedLabel`]: "Bloqueada",
	[`${id}.canceledLabel`]: "Cancelada",
};
