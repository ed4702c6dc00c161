const id = "features.Home.components.WarnUpgrade";

export default {
	[`${id}.warnUpgradeHeading`]: "Acción necesaria",
	[`${id}.warnUpgradeText`]:
		"Esta versión de la aplicación móvil de Brisko dejará de funcionar pronto. Para evitar interrupciones, actualiza la aplicación a la última versión.",
	[`${id}.warnUpgradeConfirmText`]: "Actualizar ahora",
	[`${id}.warnUpgradeDoItLater`]: "Hacerlo más tarde",
};
