export default {
	"components.ProgressInvoicingScheduleCard.cardtitle": "Calendario de pagos",
	"components.ProgressInvoicingScheduleCard.paymentScheduleCardA11yLabel": "Calendario de pagos",
	"components.ProgressInvoicingScheduleCard.depositHasChanged":
		"El anticipo requerido ha cambiado. Actualiza el calendario de pagos en la computadora.",
	"components.ProgressInvoicingScheduleCard.percentageSymbol": "%",
};
