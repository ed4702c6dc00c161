export default {
	"features.More.views.Preferences.components.LocationPermissionsOverlay.locationOverlayTitle":
		"Permita el acceso a la ubicación",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.locationOverlayDescription":
		"Los temporizadores necesitan saber cuándo llega a una visita, también con la aplicación cerrada. Elija «Siempre» y deje activada la «Ubicación exacta».",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.locationOverlayDescriptionAndroid":
		"Los temporizadores necesitan saber cuándo llega a una visita, también con la aplicación cerrada. Elija «Permitir todo el tiempo» y deje activada la «Ubicación precisa».",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.physicalActivityOverlayTitle":
		"Permita la actividad física",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.physicalActivityOverlayDescription":
		"Si el teléfono sabe si camina, conduce o está parado, los temporizadores solo empiezan cuando de verdad llega, y la batería dura más.",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.batteryOverlayTitle":
		"Desactive la optimización de batería",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.batteryOverlayDescription":
		"El teléfono detiene las aplicaciones en segundo plano para ahorrar batería, y con ellas los temporizadores. En los ajustes de la aplicación, abra «Batería» y elija «Sin restricciones».",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.buttonSetPermission":
		"Dar permiso",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.batteryButtonTurnOffOptimization":
		"Abrir ajustes",
};
