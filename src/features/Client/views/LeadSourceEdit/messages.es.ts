const id = "features.Client.views.LeadSourceEdit";
const list = `${id}.components.LeadSourcesList`;
const overlay = `${id}.components.CreateCustomLeadSourceOverlay`;

export default {
	[`${id}.leadSourceEdit.title`]: "Agregar origen del cliente",
	[`${list}.searchPlaceholder`]: "Buscar orígenes",
	[`${list}.createNewLeadSource`]: "Crear origen nuevo",
	[`${list}.a11yLabel`]: "Orígenes de clientes",
	[`${list}.search.noResults`]: 'Sin resultados para "{searchString}"',
	[`${list}.noQueryResults`]: "No se encontraron resultados",
	[`${overlay}.title`]: "Crear origen nuevo",
	[`${overlay}.customLeadSourceInputPlaceholder`]: "Origen del cliente",
	[`${overlay}.saveButton`]: "Guardar",
	[`${overlay}.customLeadSourceRequired`]: "Escribe el origen del cliente",
};
