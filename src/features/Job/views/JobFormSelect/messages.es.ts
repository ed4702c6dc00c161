const id = "features.Job.views.JobFormSelect";

export default {
	[`${id}.JobFormSelectTitle`]: "Agregar formularios",
	[`${id}.JobFormRemovalWarning`]: "Se quitarán de las visitas los formularios sin llenar",
	[`${id}.serverValidationError`]: "No se pudieron guardar los cambios.",
	[`${id}.saveButtonLabel`]: "Guardar formularios",
};
