const id = "features.Quote.views.RequestedChangesEdit" as const;

export default {
	[`${id}.headerTitle`]: "Cambios pedidos",
	[`${id}.received`]: "Recibido el {date}",
};
