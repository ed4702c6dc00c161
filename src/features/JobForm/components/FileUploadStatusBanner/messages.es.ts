const id = "features.JobForm.components.FileUploadStatusBanner";

export default {
	[`${id}.retry`]: "Reintentar la subida",
	[`${id}.remove`]: "Quitar imágenes",
	[`${id}.uploadsFailed`]: "No se subieron {failedUploadCount} de {totalUploadCount} imágenes",
	[`${id}.uploadsAttempting`]: "Subiendo {completedUploadCount} de {totalUploadCount} imágenes",
	[`${id}.uploadsCompleted`]: "Se subió todo",
	[`${id}.removeConfirmTitle`]: "Quitar imágenes",
	[`${id}.removeConfirmDetail`]:
		"Las imágenes que no se pudieron subir se quitarán de este formulario",
	[`${id}.removeConfirmCancel`]: "Cancelar",
	[`${id}.removeConfirmRemove`]: "Quitar",
};
