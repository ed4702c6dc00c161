const id = "components.BottomTabs";

export default {
	[`${id}.visitTimerNotificationTitle`]: "Estás trabajando para {clientFirstName} ⏱\uFE0F",
	[`${id}.visitTimerNotificationBody`]: "Recuerda completar la visita cuando termines",
	[`${id}.generalTimerNotificationTitle`]: "Has fichado la entrada de hoy ⏱\uFE0F",
	[`${id}.generalTimerNotificationBody`]: "Recuerda parar el cronómetro cuando termines",
	[`${id}.activeTimerChannel`]: "Aviso de cronómetro en marcha",
};
