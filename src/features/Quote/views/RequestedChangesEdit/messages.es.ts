const id = "features.Quote.views.RequestedChangesEdit" as const;

export default {
	[`${id}.headerTitle`]: "Cambios solicitados",
	[`${id}.received`]: "Recibido el {date}",
};
