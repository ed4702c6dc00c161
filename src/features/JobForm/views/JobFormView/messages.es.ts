const id = "features.JobForm.views.JobFormView";

export default {
	[`${id}.pageTitle`]: "Vista previa de {jobFormName}",
	[`${id}.back`]: "Volver a la edición",
	[`${id}.emailLabel`]: "Correo",
	[`${id}.loadingA11yLabel`]: "cargando",
};
