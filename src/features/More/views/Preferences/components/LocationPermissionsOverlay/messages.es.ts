export default {
	"features.More.views.Preferences.components.LocationPermissionsOverlay.locationOverlayTitle":
		"Permite el acceso a la ubicación",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.locationOverlayDescription":
		"Los cronómetros necesitan saber cuándo llegas a una visita, también con la aplicación cerrada. Elige “Siempre” y deja activada la “Ubicación exacta”.",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.locationOverlayDescriptionAndroid":
		"Brisko recopila datos de ubicación para iniciar y detener los cronómetros cuando llegas a una visita o te vas, incluso con la aplicación cerrada o sin usar. Elige “Permitir todo el tiempo” y deja activada la “Ubicación precisa”.",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.physicalActivityOverlayTitle":
		"Permite la actividad física",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.physicalActivityOverlayDescription":
		"Si el teléfono sabe si caminas, manejas o estás quieto, los cronómetros solo empiezan cuando de verdad llegas, y la batería dura más.",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.batteryOverlayTitle":
		"Desactiva la optimización de batería",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.batteryOverlayDescription":
		"El teléfono detiene las aplicaciones en segundo plano para ahorrar batería, y con ellas los cronómetros. En la configuración de la aplicación, abre “Batería” y elige “Sin restricciones”.",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.buttonSetPermission":
		"Dar permiso",
	"features.More.views.Preferences.components.LocationPermissionsOverlay.batteryButtonTurnOffOptimization":
		"Abrir configuración",
};
