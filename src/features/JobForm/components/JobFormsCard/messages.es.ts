const id = "features.JobForm.components.JobFormsCard";

export default {
	[`${id}.jobFormCard`]: "Formularios de trabajo",
	[`${id}.unsavedChanges`]: "Cambios sin sincronizar",
	[`${id}.waitingToSync`]: "Pendiente de sincronizar",
};
