const id = "features.Client.views.ClientSearch";

export default {
	[`${id}.addClient`]: "Agregar cliente",
	[`${id}.createClient`]: "Crear cliente nuevo",
	[`${id}.clientsPlaceholder`]: "Buscar clientes",
};
