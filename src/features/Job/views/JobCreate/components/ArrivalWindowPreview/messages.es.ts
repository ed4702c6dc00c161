const id = "features.Job.views.JobCreate.components" as const;
const overlay = `${id}.ArrivalWindowContentOverlay.components` as const;
const standard = `${overlay}.ArrivalWindowStandardOverlay` as const;
const onboarding = `${overlay}.ArrivalWindowOnboardingOverlay` as const;

export default {
	[`${id}.ArrivalWindowPreview.title`]: "Franja de llegada",
	[`${standard}.arrivalWindowTitle`]: "Franja de llegada",
	[`${standard}.saveButtonLabel`]: "Guardar franja",
	[`${onboarding}.arrivalWindowTitle`]: "¿Cuándo llegarás?",
	[`${onboarding}.arrivalWindowStyleTitle`]: "La franja está",
	[`${onboarding}.flushArrivalWindowLabel`]: "Después del inicio de la visita",
	[`${onboarding}.centeredArrivalWindowLabel`]: "Alrededor del inicio de la visita",
	[`${onboarding}.arrivalWindowCheckboxLabel`]:
		"Usarla para todos los trabajos, también los que ya tienes",
	[`${onboarding}.nextLabel`]: "Siguiente",
	[`${onboarding}.cancelLabel`]: "Cancelar",
	[`${onboarding}.messagingTitle`]: "Tus clientes lo sabrán",
	[`${onboarding}.visitReminderTitle`]:
		"A partir de ahora reciben un recordatorio con la franja de llegada:",
	[`${onboarding}.emailHeader`]: "Correo electrónico",
	[`${onboarding}.smsHeader`]: "Mensaje de texto",
	[`${onboarding}.saveLabel`]: "Guardar",
	[`${onboarding}.backLabel`]: "Atrás",
	[`${onboarding}.notSaved`]:
		"No se guardó la franja de llegada, y los clientes aún no reciben recordatorios",
};
