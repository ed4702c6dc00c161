export default {
	"features.More.views.Preferences.components.Notifications.info":
		"Recibe notificaciones push en tus teléfonos o tabletas",
	"features.More.views.Preferences.components.Notifications.activeTimer": "Cronómetro activo",
	"features.More.views.Preferences.components.Notifications.clientApprovedQuote":
		"Un cliente aprobó un presupuesto",
	"features.More.views.Preferences.components.Notifications.clientMessage": "Mensaje de un cliente",
	"features.More.views.Preferences.components.Notifications.clientViewedQuote":
		"Un cliente vio un presupuesto",
	"features.More.views.Preferences.components.Notifications.newOnlineBookingSubmission":
		"Nueva reserva en línea",
	"features.More.views.Preferences.components.Notifications.newRequest": "Nueva solicitud",
	"features.More.views.Preferences.components.Notifications.scheduleChange":
		"Cambios en la agenda de hoy",
	"features.More.views.Preferences.components.Notifications.workSummary":
		"Resumen del trabajo de hoy",
	"features.More.views.Preferences.components.Notifications.loadingA11yLabel": "Cargando",
	"features.More.views.Preferences.components.Notifications.updateError":
		"No se pudieron guardar los cambios",
	"features.More.views.Preferences.components.Notifications.notificationsDisabledWarning":
		"Las notificaciones push están desactivadas en este dispositivo",
	"features.More.views.Preferences.components.Notifications.enableNotificationsButton":
		" Activar notificaciones ",
	"features.More.views.Preferences.components.Notifications.viewDeviceSettingsLabel":
		"Ver configuración del teléfono",
};
