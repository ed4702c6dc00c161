export default {
	"hooks.useForceUpgradeSetup.forceUpdatePromptTitle": "Actualización obligatoria",
	"hooks.useForceUpgradeSetup.forceUpdatePromptMessage":
		"Actualiza la aplicación de Brisko a la última versión para continuar",
	"hooks.useForceUpgradeSetup.forceUpdatePromptButton": "Actualizar",
};
