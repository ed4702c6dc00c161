const id = "components.LocationTimersOverlay";

export default {
	[`${id}.overlayTitle`]: "Registra el tiempo de las visitas automáticamente",
	[`${id}.overlayTitleDisabled`]: "Temporizadores por ubicación desactivados",
	[`${id}.overlayTitleReminderMode`]: "No vuelvas a olvidar un temporizador",
	[`${id}.overlayDescription`]:
		"Los temporizadores por ubicación registran automáticamente el tiempo de las visitas de tu agenda cuando llegas a la propiedad de un cliente y cuando te vas.",
	[`${id}.overlayDescriptionDisabled`]:
		"Se desactivaron los temporizadores por ubicación en esta cuenta. El tiempo de las visitas debe registrarse a mano.",
	[`${id}.overlayDescriptionReminderMode`]:
		"Los temporizadores por ubicación te recuerdan registrar el tiempo de las visitas de tu agenda cuando llegas a la propiedad de un cliente y cuando te vas.",
	[`${id}.buttonToTimerPreferences`]: "Probar los temporizadores por ubicación",
	[`${id}.buttonToHelpCenter`]: "¿Cómo funciona?",
	[`${id}.buttonGotIt`]: "Entendido",
};
