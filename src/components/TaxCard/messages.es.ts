export default {
	"components.TaxCard.headerTitle": "Impuesto",
	"components.TaxCard.taxCardA11YLabel": "Tarjeta de impuesto",
	"components.TaxCard.taxItemRemoveButton": "Quitar la tasa de impuesto",
	"components.TaxCard.taxItemReplaceButton": "Reemplazar por otra",
};
