const id = "features.JobForm.components.FileUploadStatusBanner";

export default {
	[`${id}.retry`]: "Reintentar",
	[`${id}.remove`]: "Quitar imágenes",
	[`${id}.uploadsFailed`]:
		"{failedUploadCount, plural, one {No se subió # de {totalUploadCount} imágenes} other {No se subieron # de {totalUploadCount} imágenes}}",
	[`${id}.uploadsAttempting`]: "Subiendo {completedUploadCount} de {totalUploadCount} imágenes",
	[`${id}.uploadsCompleted`]: "Se subió todo",
	[`${id}.removeConfirmTitle`]: "Quitar imágenes",
	[`${id}.removeConfirmDetail`]:
		"Las imágenes que no se pudieron subir se quitarán de este formulario",
	[`${id}.removeConfirmCancel`]: "Cancelar",
	[`${id}.removeConfirmRemove`]: "Quitar",
};
