const view = "features.Experiment.POS.views.POSProductsAndServices.POSProductsAndServices";

export default {
	[`${view}.title`]: "Productos y servicios",
	[`${view}.searchPlaceholder`]: "Buscar artículos",
	[`${view}.searchA11YLabel`]: "Buscar productos y servicios",
	[`${view}.searchA11YHint`]: "Escribe para buscar productos y servicios",
	[`${view}.createProductOrService`]: "Crear un producto o servicio",
};
