const id = "features.Job.views.JobCreate" as const;

export default {
	[`${id}.jobCreate`]: "Nuevo trabajo",
	[`${id}.save`]: "Guardar",
	[`${id}.serverValidationError`]:
		"No se puede guardar el trabajo. Hay que hacer los siguientes cambios:",
	[`${id}.createUnscheduledJobPromptTitle`]: "¿Crear el trabajo sin programar?",
	[`${id}.createUnscheduledJobPromptDescriptionMapVariant`]:
		"Los trabajos sin programar solo se ven en el mapa",
	[`${id}.createUnscheduledJobPromptDescription`]:
		"Los trabajos sin visitas no aparecen en tu agenda",
	[`${id}.createUnscheduledJobPromptConfirm`]: "Confirmar",
	[`${id}.createUnscheduledJobPromptCancel`]: "Cancelar",
	[`${id}.removePaymentSchedulePromptTitle`]: "¿Quitar el calendario de pagos?",
	[`${id}.removePaymentSchedulePromptDescription`]:
		"Los trabajos que se repiten no pueden tener el calendario de pagos del presupuesto. Para que este trabajo se repita, quita el calendario de pagos",
	[`${id}.removePaymentSchedulePromptConfirm`]: "Quitar el calendario de pagos",
	[`${id}.removePaymentSchedulePromptCancel`]: "Cancelar",
	[`${id}.clientAndPropertyTitle`]: "Servicio para",
	[`${id}.inlineClientTitle`]: "Datos del cliente",
	[`${id}.depositInvoiceGeneratedToast`]:
		"¡Presupuesto convertido! La factura #{invoiceNumber} se creó automáticamente para el anticipo",
	[`${id}.visitsMissingTitle`]: "Faltan las visitas",
	[`${id}.visitsMissingDescription`]:
		"El trabajo está guardado, pero sus visitas aún no están en tu agenda.",
	[`${id}.openJob`]: "Abrir trabajo",
	[`${id}.savedBeforeTitle`]: "Este trabajo ya estaba guardado",
	[`${id}.savedBeforeDescription`]:
		"Tiene lo que habías escrito la primera vez que lo guardaste. Revísalo y agrega allí tus últimos cambios.",
	[`${id}.savedBeforeVisits`]:
		"También tiene visitas como las habías planeado la primera vez. Revísalas allí.",
};
