const view = "features.Visit.views.VisitSelect";

export default {
	[`${view}.VisitSelectModal`]: "Visitas por facturar",
	[`${view}.VisitSelectModalHeaderTitle`]: "Visitas por facturar de {headerTitle}",
	[`${view}.statusToday`]: "Hoy",
	[`${view}.statusCompleted`]: "Completada",
	[`${view}.statusLate`]: "Atrasada",
	[`${view}.statusUpcoming`]: "Próxima",
	[`${view}.statusUnscheduled`]: "Sin programar",
	[`${view}.statusSubtext`]: " - se marcará como completada",
	[`${view}.noLineItems`]: "Sin artículos",
	[`${view}.unscheduled`]: "sin programar",
	[`${view}.visitItemAccessibilityLabel`]: "visita, {date}: {selected}",
	[`${view}.checkboxSelectedAccessibilityText`]: "seleccionada",
	[`${view}.checkboxUnselectedAccessibilityText`]: "sin seleccionar",
	[`${view}.formSubmitButtonLabel`]: "SIGUIENTE",
	[`${view}.formSubmitButtonLabelFromInvoiceCreate`]: "Crear factura",
	[`${view}.serverValidationError`]:
		"No se puede guardar la factura. Hay que cambiar lo siguiente:",
	[`${view}.placeHolderLineItemWithDate`]: "Visita del {date}",
	[`${view}.placeHolderLineItemUnscheduled`]: "Visita sin programar",
	[`${view}.billedBeforeTitle`]: "Tu primer intento se guardó",
	[`${view}.unwantedVisits`]: "Su factura también cobra: {visits}.",
	[`${view}.missingVisits`]: "No están en ella y quedan por facturar: {visits}.",
	[`${view}.nothingToInvoice`]: "Todas las visitas de este trabajo ya están en una factura.",
	[`${view}.noVisits`]: "Este trabajo aún no tiene visitas.",
};
