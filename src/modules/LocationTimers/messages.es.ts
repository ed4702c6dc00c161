const id = "utils.geolocation";
const arrived = "Llegaste ⏱️✅";
const left = "Te fuiste 🛻💨";

// Only screens use these texts. Notifications and toasts are in English.
export default {
	[`${id}.multiFenceEnteringNotificationTitle`]: "Varias visitas en este lugar",
	[`${id}.multiFenceEnteringNotificationBody`]: "Inicia un cronómetro desde tu agenda",
	[`${id}.multiFenceExitingNotificationTitle`]: "Detener el cronómetro",
	[`${id}.multiFenceExitingNotificationBody`]: "El cronómetro de {address} está en marcha",
	[`${id}.multiFenceEnteringToastMessage`]: "Inicia un cronómetro para una próxima visita",
	[`${id}.multiFenceExitingToastMessage`]: "Detén el cronómetro de tu última visita",
	[`${id}.timerWaitsTitle`]: "Abre Brisko para actualizar tu cronómetro",
	[`${id}.timerWaitsBody`]: "Contará desde el momento en que presionaste.",
	[`${id}.locationForbiddenTitle`]: "Los cronómetros por ubicación se detuvieron",
	[`${id}.locationForbiddenBody`]: "Brisko ya no puede ver dónde estás. Presiona para cambiarlo.",
	[`${id}.backgroundPermissionRationaleTitle`]:
		"¿Permitir que Brisko acceda a la ubicación de este dispositivo aunque esté cerrado o no lo uses?",
	[`${id}.backgroundPermissionRationaleMessage`]:
		"Brisko usa tu ubicación para registrar el tiempo automáticamente cuando la aplicación está en segundo plano",
	[`${id}.positiveAction`]: "Cambiar a “Permitir todo el tiempo”",
	[`${id}.negativeAction`]: "Omitir",
	[`${id}.notificationChannelName`]: "Cronómetros por ubicación",
	[`${id}.singleFenceTimerStartedToastMessage`]: "Se inició un cronómetro para ti en {address}",
	[`${id}.singleFenceTimerStoppedToastMessage`]: "Se detuvo el cronómetro de {address}",
	[`${id}.singleFenceTimerManualStartToastMessage`]: "¿Iniciar el cronómetro de {address}?",
	[`${id}.singleFenceTimerManualStopToastMessage`]: "¿Detener el cronómetro de {address}?",
	[`${id}.singleFenceTimerStartedNotificationTitle`]: arrived,
	[`${id}.singleFenceTimerStartedNotificationBody`]: "Se inició un cronómetro para ti en {address}",
	[`${id}.singleFenceTimerStoppedNotificationTitle`]: left,
	[`${id}.singleFenceTimerStoppedNotificationBody`]: "Se detuvo el cronómetro de {address}",
	[`${id}.singleFenceManualStartNotificationTitle`]: arrived,
	[`${id}.singleFenceManualStartNotificationBody`]: "¿Iniciar el cronómetro de {address}?",
	[`${id}.singleFenceManualStopNotificationTitle`]: left,
	[`${id}.singleFenceManualStopNotificationBody`]: "¿Detener el cronómetro de {address}?",
};
