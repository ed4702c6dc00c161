export default {
	"features.LineItem.hooks.scheduleNotUpdated":
		"No se pudo ajustar el plan de pagos al nuevo total",
};
