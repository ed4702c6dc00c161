/**
 * Spanish texts for the card state sections, keyed by the ids in messages.ts.
 */
const id = "features.MoneyManagement.views.CardDetails.components";

/**
 * canceledMessage keeps its trailing space because the date is appended directly.
 */
export default {
	[`${id}.SentDetails.etaTitle`]: "Llegada estimada",
	[`${id}.CanceledDetails.canceledMessage`]: "Cancelada el ",
	[`${id}.CanceledDetails.supportText`]: "Si necesitas ayuda, escribe a soporte: {supportEmail}",
	[`${id}.ProcessingDetails.supportText`]: "Si necesitas ayuda, escribe a soporte: {supportEmail}",
};
