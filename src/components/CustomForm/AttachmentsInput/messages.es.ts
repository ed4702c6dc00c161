const id = "components.CustomForm.components.AttachmentsInput";

export default {
	[`${id}.cancelFileUpload`]: "¿Detener la subida del archivo?",
	[`${id}.cancelFileUploadDetail`]: "Se quitará el archivo que se está subiendo",
	[`${id}.cancelFileUploadCancel`]: "Cancelar",
	[`${id}.cancelFileUploadStop`]: "Detener",
	[`${id}.failedFileUpload`]: "¿Reintentar el archivo?",
	[`${id}.failedFileUploadDetail`]: "Se intentará subir este archivo de nuevo",
	[`${id}.failedFileUploadCancel`]: "Cancelar",
	[`${id}.failedFileUploadStop`]: "Quitar",
	[`${id}.failedFileUploadRetry`]: "Reintentar",
	[`${id}.maxFilesError`]: "Quita al menos una imagen para agregar otra",
	[`${id}.uploadError`]: "Error al subir el archivo",
	[`${id}.offlineImageTitle`]: "Sin vista previa sin conexión",
	[`${id}.offlineImageMessage`]: "Podrás ver esta imagen cuando tengas conexión a internet",
	[`${id}.offlineImageOk`]: "Aceptar",
};
