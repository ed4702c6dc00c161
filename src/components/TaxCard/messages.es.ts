export default {
	"components.TaxCard.headerTitle": "Impuesto",
	"components.TaxCard.taxCardA11YLabel": "Impuesto",
	"components.TaxCard.taxItemRemoveButton": "Quitar impuesto",
	"components.TaxCard.taxItemReplaceButton": "Reemplazar por otro",
};
