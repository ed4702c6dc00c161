export default {
	"features.LineItem.hooks.addedBeforeTitle": "Tu primer intento también se guardó",
	"features.LineItem.hooks.addedBeforeDescription":
		"{count, plural, one {Entonces se agregó} other {Entonces se agregaron}} {lines}. Quita lo que ya no quieras.",
	"features.LineItem.hooks.productNotSaved":
		"No se pudo guardar {name} en tus productos y servicios",
	"features.LineItem.hooks.scheduleNotUpdated":
		"No se pudo ajustar el calendario de pagos al nuevo total",
};
