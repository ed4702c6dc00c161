const sheet = "features.Visit.views.VisitView.components.VisitActionsBottomSheet";

export default {
	[`${sheet}.closeJob`]: "Cerrar trabajo",
	[`${sheet}.leaveJobOpen`]: "Dejar trabajo abierto",
	[`${sheet}.closeJobInvoiceNow`]: "Cerrar trabajo y\u00a0facturar ahora",
	[`${sheet}.closeJobInvoiceLater`]: "Cerrar trabajo y\u00a0facturar después",
	[`${sheet}.invoiceNow`]: "Facturar ahora",
	[`${sheet}.invoiceLater`]: "Facturar después",
	[`${sheet}.invoiceFollows`]: "Se está creando la factura.",
	[`${sheet}.leftTitle`]: "Falta por hacer: “{choice}”.",
	[`${sheet}.leftWithOpenVisits`]:
		"Falta por hacer: “{choice}”. Este trabajo tiene visitas sin completar.",
	[`${sheet}.goOn`]: "Decidir",
	[`${sheet}.leftHeading`]: "La visita está completa. ¿Y el trabajo?",
	[`${sheet}.completeVisitAnd`]: "Completar visita y...",
	[`${sheet}.completeFinalVisitAnd`]: "Completar última visita y...",
};
