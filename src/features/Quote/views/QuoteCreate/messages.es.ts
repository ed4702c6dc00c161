const view = "features.Quote.views.QuoteCreate";

export default {
	[`${view}.quoteCreate`]: "Nuevo presupuesto",
	[`${view}.serverValidationError`]: "Para guardar este presupuesto hay que hacer estos cambios:",
	[`${view}.clientRequired`]: "Elige un cliente",
	[`${view}.propertyRequired`]: "Elige una propiedad",
	[`${view}.lineItemsRequired`]: "Agrega al menos un artículo",
	[`${view}.jobTitleRequired`]:
		"Para ofrecer financiamiento con Wisetack hace falta el título del trabajo",
	[`${view}.savedBeforeTitle`]: "Este presupuesto ya se había guardado",
	[`${view}.savedBeforeDescription`]:
		"Lo que cambiaste después todavía no está en él. Agrégalo al presupuesto.",
	[`${view}.components.SaveButton.save`]: "Guardar",
	[`${view}.components.SaveButton.reviewAndSend`]: "Revisar y enviar",
	[`${view}.components.QuoteCreateFormContent.serviceForSectionTitle`]: "Servicio para",
	[`${view}.components.QuoteCreateFormContent.productServiceSectionTitle`]: "Producto / Servicio",
	[`${view}.components.QuoteCreateFormContent.additionalDetailsTitle`]: "Más detalles",
	[`${view}.components.QuoteCreateFormContent.totalLabel`]: "Total",
	[`${view}.components.QuoteCreateFormContent.subtotalLabel`]: "Subtotal",
	[`${view}.components.QuoteCreateFormContent.addToQuote`]: "Agregar al presupuesto",
	[`${view}.components.QuoteCreateDetails.overviewSectionTitle`]: "Resumen",
	[`${view}.components.QuoteCreateDetails.jobTitle`]: "Título del trabajo",
	"features.Quote.QuoteChoiceSets.choiceSetsCardA11YLabel": "Tarjeta de opciones",
	"features.Quote.QuoteChoiceSets.choiceSetsCardTitleA11YLabel": "Grupo de opciones",
	"features.Quote.QuoteChoiceSets.choiceSetActions": "Más acciones para {name}",
	"features.Quote.QuoteChoiceSets.removeChoiceSet": "Quitar el grupo de opciones",
	[`${view}.components.CreationOptionsMenu.heading`]: "Tu primer presupuesto",
	[`${view}.components.CreationOptionsMenu.sendToSelfHeading`]: "Ver un presupuesto de ejemplo",
	[`${view}.components.CreationOptionsMenu.sendToSelfDescription`]:
		"Envíatelo para ver lo que reciben tus clientes",
	[`${view}.components.CreationOptionsMenu.sendToClientHeading`]: "Empezar en blanco",
	[`${view}.components.CreationOptionsMenu.sendToClientDescription`]:
		"Pon precio a un trabajo para un cliente",
	[`${view}.components.CreationOptionsMenu.activityIndicatorMessage`]:
		"Creando un presupuesto de ejemplo",
	[`${view}.components.CreationOptionsMenu.prefillClientMessage`]:
		"Gracias por pedirnos un presupuesto. Revísalo y apruébalo aquí cuando quieras.",
	[`${view}.components.CreationOptionsMenu.prefillJobTitle`]: "Presupuesto de ejemplo",
};
