const page = "features.SmsCommunication.views.SmsComposerPage.";
const renderer = `${page}components.SMSComposeMessageRenderer.`;

export default {
	[`${page}SmsComposerPage`]: "Mensaje nuevo",
	[`${page}defaultEmptyState`]: "Todavía no tienes clientes.",
	[`${page}searchEmptyState`]: "No hay resultados para “{searchTerm}”",
	[`${page}searchPlaceholder`]: "Busca o escribe un número",
	[`${page}searchResultListA11YLabel`]: "Resultados de la búsqueda",
	[`${page}listHeaderText`]: "Clientes con actividad reciente",
	[`${page}clientCreateButtonLabel`]: "Crear cliente",
	[`${page}clientCreateButtonA11yLabel`]: "Crear cliente",
	[`${renderer}defaultError`]: "No se pudo cargar ni crear la conversación.",
};
