export default {
	"features.More.views.Preferences.title": "Preferencias",
	"features.More.views.Preferences.notificationsTitle": "Notificaciones push",
};
