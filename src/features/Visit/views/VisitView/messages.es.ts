const view = "features.Visit.views.VisitView";

export default {
	[`${view}.visitTabTitle`]: "Visita",
	[`${view}.detailsTabTitle`]: "Detalles",
	[`${view}.notesTabTitle`]: "Notas",
	[`${view}.filesTabTitle`]: "Archivos",
	[`${view}.loadingA11yLabel`]: "cargando",
	[`${view}.components.NotesTab.noNotes`]: "Esta visita no tiene notas",
};
