const id = "features.Quote.views.QuoteTemplateList" as const;
const fallback =
	`${id}.components.QuoteTemplateListErrorFallback.quoteTemplateListErrorFallback` as const;

export const messages = {
	templateListTitle: { id: `${id}.templateListTitle`, defaultMessage: "Use template" },
	createNewQuoteButton: { id: `${id}.createNewQuoteButton`, defaultMessage: "Create New Quote" },
	createNewQuoteTitle: { id: `${id}.createNewQuoteTitle`, defaultMessage: "New quote" },
	errorTitle: { id: `${fallback}Title`, defaultMessage: "Something went wrong" },
	errorDescription: {
		id: `${fallback}Description`,
		defaultMessage: "Could not load templates. Please try again.",
	},
	createWithoutTemplate: {
		id: `${fallback}ButtonLabel`,
		defaultMessage: "Create Without Template",
	},
};
