const view = "features.Visit.views.VisitView.components";

export default {
	[`${view}.VisitHeader.visitHeaderTitle`]: "Visita a {name}",
	[`${view}.VisitHeaderSchedule.schedule`]: "Horario",
	[`${view}.VisitHeaderSchedule.unscheduled`]: "Esta visita no está programada",
	[`${view}.VisitHeaderSchedule.components.ArrivalWindowTimeRange.arrivalWindowText`]:
		"Llegada: {startAt} – {endAt}",
	[`${view}.VisitHeaderTimeTracking.timeTrackedOnVisit`]: "Tiempo en la visita",
	[`${view}.VisitHeader.components.InvoicingTipCard.invoicingTipCardTitle`]: "Facturar es sencillo",
	[`${view}.VisitHeader.components.InvoicingTipCard.invoicingTipCardText`]:
		"Completa visitas para empezar a crear una factura para tu cliente",
};
