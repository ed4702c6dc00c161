const id = "features.JobForm.views.JobFormView";

export default {
	[`${id}.pageTitle`]: "Vista previa de {jobFormName}",
	[`${id}.emailLabel`]: "Correo",
	[`${id}.loadingA11yLabel`]: "cargando",
};
