const id = "features.Quote.views.QuoteTemplateList" as const;
const fallback =
	`${id}.components.QuoteTemplateListErrorFallback.quoteTemplateListErrorFallback` as const;

export default {
	[`${id}.templateListTitle`]: "Usar una plantilla",
	[`${id}.createNewQuoteButton`]: "Crear presupuesto",
	[`${id}.createNewQuoteTitle`]: "Nuevo presupuesto",
	[`${fallback}Title`]: "Algo salió mal",
	[`${fallback}Description`]: "No se pudieron cargar las plantillas. Inténtalo de nuevo.",
	[`${fallback}ButtonLabel`]: "Crear sin plantilla",
};
