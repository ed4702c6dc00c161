const id = "features.More.views.About";

export default {
	[`${id}.aboutTitle`]: "Acerca de",
	[`${id}.briskoInformationTitle`]: "Información de Brisko",
	[`${id}.privacyPolicy`]: "Política de privacidad",
	[`${id}.termsOfService`]: "Condiciones del servicio",
	[`${id}.appVersion`]: "Versión de la aplicación",
	[`${id}.emailAddress`]: "Correo electrónico",
	[`${id}.accountTime`]: "Hora de la cuenta",
	[`${id}.device`]: "Dispositivo",
	[`${id}.advancedLogging`]: "Registro avanzado (para diagnósticos)",
	[`${id}.resetNotificationBadge`]: "Restablecer el contador de notificaciones",
	[`${id}.badgeReset`]: "Contador de notificaciones restablecido",
	[`${id}.clearingFailed`]: "No se pudieron borrar los archivos. Inténtalo de nuevo.",
};
