const id = "components.BottomTabs";

export default {
	[`${id}.visitTimerNotificationTitle`]: "Estás trabajando para {clientFirstName} ⏱\uFE0F",
	[`${id}.visitTimerNotificationBody`]: "Recuerda completar la visita cuando termines",
	[`${id}.generalTimerNotificationTitle`]: "Marcaste la entrada de hoy ⏱\uFE0F",
	[`${id}.generalTimerNotificationBody`]: "Recuerda detener el cronómetro cuando termines",
	[`${id}.activeTimerChannel`]: "Aviso de cronómetro en marcha",
};
