export default {
	"features.WorkList.formattedDateTodayLabel": "Hoy",
	"features.WorkList.due": "Vence {date}",
	"features.WorkList.leftToPay": "Faltan {balance} de {total}",
	"features.WorkList.properties": "{count, plural, one {# propiedad} other {# propiedades}}",
	"features.WorkList.quoteNumber": "Presupuesto #{number}",
	"features.WorkList.jobNumber": "Trabajo #{number}",
	"features.WorkList.invoiceNumber": "Factura #{number}",
};
