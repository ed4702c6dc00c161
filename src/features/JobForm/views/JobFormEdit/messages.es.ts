const id = "features.JobForm.views.JobFormEdit";

export default {
	[`${id}.editJobForm`]: "Editar formulario",
	[`${id}.serverValidationError`]: "No se puede guardar el formulario.",
	[`${id}.lastUpdatedLabel`]: "Última actualización",
	[`${id}.lastUpdatedBy`]: "{date} por {username}",
	[`${id}.sentOnLabel`]: "Enviado el",
	[`${id}.sentBy`]: "{date} por {username}",
	[`${id}.jobFormSaved`]: "Formulario guardado",
	[`${id}.back`]: "Atrás",
	[`${id}.progressBanner`]:
		"{answeredQuestionCount}/{requiredQuestionCount} campos obligatorios completados",
	[`${id}.jobFormCompleted`]: "Formulario completado",
	[`${id}.done`]: "Listo",
	[`${id}.keepEditing`]: "Seguir editando",
	[`${id}.progressSaved`]: "Avance guardado en tu teléfono",
	[`${id}.progressSavedDescription`]:
		"Tus cambios están a salvo en tu teléfono. Para terminar de guardarlos, vuelve a este formulario cuando tengas conexión a internet.",
	[`${id}.returnLater`]: "Volver más tarde",
	[`${id}.imageUploadInProgress`]: "Se están subiendo imágenes",
	[`${id}.imageUploadInProgressDetail`]:
		"Podrás guardar este formulario cuando se hayan subido todas",
	[`${id}.ok`]: "Aceptar",
	[`${id}.jobFormSavedOffline`]:
		"Guardado en tu dispositivo. Se sincronizará con Brisko cuando vuelvas a tener conexión.",
	[`${id}.jobFormNotSentToClient`]:
		"Guardado en tu dispositivo. No se ha enviado al cliente. Envíalo cuando vuelvas a tener conexión.",
	[`${id}.jobFormNotDownloaded`]:
		"Guardado en tu dispositivo. Podrás descargarlo cuando vuelvas a tener conexión.",
	[`${id}.jobFormSavingWithUploads`]:
		"Guardando el formulario. Las imágenes se subirán en segundo plano.",
	[`${id}.imageUploadFailed`]: "Error al subir las imágenes",
	[`${id}.imageUploadFailedDetail`]:
		"No pudimos subir algunas imágenes. Quítalas o vuelve a intentarlo antes de guardar.",
	[`${id}.imageUploadFailedRetry`]: "Reintentar",
	[`${id}.imageUploadFailedRemove`]: "Quitar imágenes",
	[`${id}.imageUploadFailedCancel`]: "Cancelar",
};
