export default {
	"features.More.views.Preferences.components.LocationTimers.geoTimerHeader":
		"Temporizadores por ubicación",
	"features.More.views.Preferences.components.LocationTimers.geoTimerDetails":
		"Reciba notificaciones cuando esté cerca de una visita para registrar mejor su tiempo",
	"features.More.views.Preferences.components.LocationTimers.helpCenterInfoLinkText":
		"Más sobre los temporizadores por ubicación ",
	"features.More.views.Preferences.components.LocationTimers.helpCenterInfo":
		"en nuestro centro de ayuda",
};
