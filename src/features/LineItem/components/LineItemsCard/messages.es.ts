export default {
	"features.LineItem.components.LineItemsCard.lineItemsCardA11YLabel":
		"Tarjeta de artículos del trabajo",
	"features.LineItem.components.LineItemsCard.lineItemsCardTitleA11YLabel": "Artículos",
	"features.LineItem.components.LineItemsCard.subtotal": "Subtotal",
	"features.LineItem.components.LineItemListElement.nonTaxable": "No gravable",
	"features.LineItem.components.LineItemListElement.optional": "Opcional",
	"features.LineItem.components.LineItemListElement.recommended": "Recomendado",
	"features.LineItem.components.LineItemListElement.itemTotal": "Total del artículo: {amount}",
	"features.LineItem.components.LineItemListElement.dueThisInvoice": "A pagar en esta factura",
	"features.LineItem.components.LineItemListElement.viewImage": "Ver la imagen",
};
