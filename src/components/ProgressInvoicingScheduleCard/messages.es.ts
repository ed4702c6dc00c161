export default {
	"components.ProgressInvoicingScheduleCard.cardtitle": "Calendario de pagos",
	"components.ProgressInvoicingScheduleCard.paymentScheduleCardA11yLabel": "Calendario de pagos",
	"components.ProgressInvoicingScheduleCard.percentageSymbol": "%",
};
