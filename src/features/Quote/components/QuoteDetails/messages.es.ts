export default {
	"features.Quote.components.QuoteDetails.QuoteDetailsCard.jobTitleLabel": "Título del trabajo",
	"features.Quote.components.QuoteDetails.QuoteDetailsCard.editLabel": "Editar los detalles",
};
