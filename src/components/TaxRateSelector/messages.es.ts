export default {
	"components.TaxRateSelector.TaxRateSelector": "Agregar impuesto",
	"components.TaxRateSelector.loadingA11yLabel": "cargando",
	"components.TaxRateSelector.searchPlaceholder": "Buscar impuestos",
	"components.TaxRateSelector.taxRateListA11yLabel": "Impuestos",
	"components.TaxRateSelector.createTaxRateButton": "Crear impuesto",
	"components.TaxRateSelector.notSaved": "No se pudo agregar el impuesto",
};
