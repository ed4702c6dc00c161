const view = "features.Job.views.VisitList";

export default {
	[`${view}.visitsTitle`]: "Visitas",
	[`${view}.visitListViewA11YLabel`]: "Lista de visitas",
	[`${view}.addA11yLabel`]: "Botón de agregar",
};
