const tab = "features.Visit.views.VisitView.components.VisitTab";

export default {
	[`${tab}.overviewHeading`]: "Resumen",
	[`${tab}.jobNumber`]: "Trabajo #{number}",
	[`${tab}.components.ScheduleDetails.scheduleDetailsHeading`]: "Horario",
	[`${tab}.fixedPriceChangeMessage`]:
		"Esta visita es de un trabajo con precio fijo. Los artículos se cambian en el trabajo.",
	[`${tab}.wisetackChangeMessage`]:
		"Los artículos no se pueden editar en trabajos financiados con Wisetack",
	[`${tab}.oneOffLineItemsWarning`]: "Los cambios afectan a los artículos de todo el trabajo",
	[`${tab}.recurringVisitBasedWarning`]: "Los cambios afectan solo a los artículos de esta visita",
	[`${tab}.invoicedWarning`]:
		"Esta visita ya está facturada: agrega el cambio también a una factura",
	[`${tab}.productServiceSectionHeading`]: "Producto / Servicio",
};
