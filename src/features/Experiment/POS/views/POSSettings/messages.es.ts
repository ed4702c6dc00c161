const view = "features.Experiment.POS.views.POSSettings.POSSettings";

export default {
	[`${view}.title`]: "Ajustes",
	[`${view}.editProfile`]: "Perfil",
	[`${view}.companyDetails`]: "Datos de la empresa",
	[`${view}.productsAndServices`]: "Productos y servicios",
	[`${view}.support`]: "Asistencia",
};
