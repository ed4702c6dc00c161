export default {
	"features.WorkList.formattedDateTodayLabel": "Hoy",
	"features.WorkList.properties": "{count, plural, one {# propiedad} other {# propiedades}}",
	"features.WorkList.quoteNumber": "Presupuesto n.º {number}",
	"features.WorkList.jobNumber": "Trabajo n.º {number}",
	"features.WorkList.invoiceNumber": "Factura n.º {number}",
};
