export default {
	"features.More.views.Preferences.components.LocationTimers.geoTimerHeader":
		"Cronómetros por ubicación",
	"features.More.views.Preferences.components.LocationTimers.geoTimerDetails":
		"Recibe notificaciones cuando estés cerca de una visita para registrar mejor tu tiempo",
	"features.More.views.Preferences.components.LocationTimers.helpCenterInfoLinkText":
		"Más sobre los cronómetros por ubicación ",
	"features.More.views.Preferences.components.LocationTimers.helpCenterInfo":
		"en nuestro centro de ayuda",
};
