/**
 * Spanish texts of the upgrade warning. The keys have to equal the ids in messages.ts, or the
 * translation isn't found.
 */
const id = "features.Home.components.WarnUpgrade";

export default {
	[`${id}.warnUpgradeHeading`]: "Requiere tu atención",
	[`${id}.warnUpgradeText`]:
		"Esta versión de la aplicación móvil de Brisko dejará de funcionar pronto. Para evitar interrupciones, actualiza la aplicación a la última versión.",
	[`${id}.warnUpgradeConfirmText`]: "Actualizar ahora",
	[`${id}.warnUpgradeDoItLater`]: "Hacerlo más tarde",
};
