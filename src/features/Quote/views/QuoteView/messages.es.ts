const view = "features.Quote.views.QuoteView";

export default {
	[`${view}.loadingA11yLabel`]: "cargando",
	[`${view}.quoteTabTitle`]: "Presupuesto",
	[`${view}.quoteTabA11yTitle`]: "Presupuesto",
	[`${view}.notesTabTitle`]: "Notas",
	[`${view}.notesTabA11yTitle`]: "Notas",
	[`${view}.emptyNotesList`]: "El presupuesto #{number} no tiene notas",
	[`${view}.firstQuoteCreatedOverlayTitle`]: "¡Primer presupuesto creado!",
	[`${view}.firstQuoteCreatedOverlayPrimaryActionButtonLabel`]: "Listo",
	[`${view}.firstQuoteCreatedOverlayHeader`]: "Se creó el presupuesto para {name} por {amount}",
};
