/**
 * Supplies the Spanish texts for the details card and its edit form, keyed by full message id.
 */
const card = "features.Quote.components.QuoteDetails.QuoteDetailsCard" as const;
/**
 * Both prefixes must equal those in messages.ts; a key that differs is not found for its message.
 */
const edit = "features.Quote.components.QuoteDetails.QuoteDetailsEdit" as const;

export default {
	[`${card}.jobTitleLabel`]: "Título del trabajo",
	[`${card}.editLabel`]: "Editar los detalles",
	[`${edit}.QuoteDetailsEdit`]: "Detalles del presupuesto",
	[`${edit}.placeholder`]: "Título del trabajo",
	[`${edit}.jobTitleRequired`]:
		"Para ofrecer financiamiento con Wisetack hace falta el título del trabajo",
	[`${edit}.serverValidationError`]:
		"No se puede guardar el título del trabajo. Hay que hacer los siguientes cambios:",
	[`${edit}.saveButtonLabel`]: "Guardar detalles",
};
