/**
 * Supplies the Spanish texts under the ids that `messages.ts` declares, so each key must match its
 * id exactly. The description's `\n` breaks are placed for the Spanish wording and don't follow
 * the English ones.
 */
export default {
	"features.Onboarding.views.NotificationPrompt.notificationPromptHeaderTitle":
		"Sigue el pulso de tu negocio",
	"features.Onboarding.views.NotificationPrompt.notificationPromptDescription":
		"Recibe avisos sobre tus trabajos, clientes,\nagenda y equipo para estar siempre\nal tanto, dondequiera que estés.",
	"features.Onboarding.views.NotificationPrompt.enableNotificationsButton":
		"\u00a0Activar las notificaciones\u00a0",
	"features.Onboarding.views.NotificationPrompt.disableNotificationsButton": "Ahora no",
	"features.Onboarding.views.NotificationPrompt.enableNotificationsAccessibilityLabel":
		"Activar las notificaciones",
	"features.Onboarding.views.NotificationPrompt.disableNotificationsAccessibilityLabel":
		"No activar las notificaciones",
};
