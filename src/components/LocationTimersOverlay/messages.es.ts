/**
 * Spanish texts for the location timers overlay, under the ids from `messages`. This prefix must
 * equal the one there: react-intl finds no translation under a differing key and shows the English
 * default.
 */
const id = "components.LocationTimersOverlay";

/**
 * The keys are computed, so `${id}.buttonGotIt` becomes
 * "components.LocationTimersOverlay.buttonGotIt".
 */
export default {
	[`${id}.overlayTitle`]: "Registra el tiempo de las visitas automáticamente",
	[`${id}.overlayTitleDisabled`]: "Cronómetros por ubicación desactivados",
	[`${id}.overlayTitleReminderMode`]: "No vuelvas a olvidar un cronómetro",
	[`${id}.overlayDescription`]:
		"Los cronómetros por ubicación registran automáticamente el tiempo de las visitas de tu agenda cuando llegas a la propiedad de un cliente y cuando te vas.",
	[`${id}.overlayDescriptionDisabled`]:
		"Se desactivaron los cronómetros por ubicación en esta cuenta. El tiempo de las visitas debe registrarse a mano.",
	[`${id}.overlayDescriptionReminderMode`]:
		"Los cronómetros por ubicación te recuerdan registrar el tiempo de las visitas de tu agenda cuando llegas a la propiedad de un cliente y cuando te vas.",
	[`${id}.buttonToTimerPreferences`]: "Probar cronómetros",
	[`${id}.buttonToHelpCenter`]: "¿Cómo funciona?",
	[`${id}.buttonGotIt`]: "Entendido",
};
