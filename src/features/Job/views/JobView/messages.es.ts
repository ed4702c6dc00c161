const view = "features.Job.views.JobView";

export default {
	[`${view}.loadingA11yLabel`]: "cargando",
	[`${view}.jobTabTitle`]: "Trabajo",
	[`${view}.notesTabTitle`]: "Notas",
	[`${view}.jobViewA11YLabel`]: "Vista del trabajo",
	[`${view}.emptyNotesList`]: "El trabajo #{number} no tiene notas",
	[`${view}.emptyLineItemsMessage`]: "Todavía no se ha agregado ningún artículo",
	[`${view}.emptyJobFormsMessage`]: "Todavía no se ha agregado ningún formulario de trabajo",
	[`${view}.productServiceSectionTitle`]: "Producto / Servicio",
	"features.JobForm.components.AddJobFormsCard.addJobFormCard": "Formularios de trabajo",
};
