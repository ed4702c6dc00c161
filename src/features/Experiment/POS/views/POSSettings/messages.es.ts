const view = "features.Experiment.POS.views.POSSettings.POSSettings";

export default {
	[`${view}.title`]: "Configuración",
	[`${view}.editProfile`]: "Perfil",
	[`${view}.companyDetails`]: "Datos de la empresa",
	[`${view}.productsAndServices`]: "Productos y servicios",
	[`${view}.support`]: "Ayuda",
};
