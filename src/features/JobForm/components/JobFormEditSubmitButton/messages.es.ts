const id = "features.JobForm.components.JobFormEditSubmitButton";

export default {
	[`${id}.reviewAndSendLabel`]: "Guardar y\u00a0enviar",
	[`${id}.reviewAndDownloadLabel`]: "Guardar y\u00a0descargar",
	[`${id}.saveButtonLabel`]: "Guardar",
	[`${id}.saveProgressButtonLabel`]: "Guardar avance",
	[`${id}.markCompleteButtonLabel`]: "Marcar como completado",
	[`${id}.offlineCTADescription`]:
		"{CTALabel} para sincronizar el trabajo\nque guardaste sin conexión",
	[`${id}.typedDescription`]: "Se queda en este teléfono hasta que guardes",
	[`${id}.onlineUnsyncedChangesDescription`]:
		"Los cambios se sincronizarán cuando vuelvas a tener conexión",
};
