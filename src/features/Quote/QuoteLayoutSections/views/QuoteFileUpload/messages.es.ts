const sections = "features.Quote.QuoteLayoutSections" as const;
const screen = `${sections}.views.QuoteFileUpload` as const;
const edit = `${sections}.components.Files.FilesEdit` as const;
const grid = `${sections}.components.Files.Attachments` as const;

export default {
	[`${screen}.addImagesTitle`]: "Agregar imágenes",
	[`${screen}.addAttachmentsTitle`]: "Agregar archivos adjuntos",
	[`${screen}.editImagesTitle`]: "Editar las imágenes",
	[`${screen}.editAttachmentsTitle`]: "Editar los archivos adjuntos",
	[`${edit}.addImages`]: "Agregar imágenes",
	[`${edit}.addAttachments`]: "Agregar archivos",
	[`${edit}.uploadCounter`]: "{current} de {maximum} subidos",
	[`${edit}.removeAllImages`]: "Quitar todo",
	[`${edit}.removeAllImagesTitle`]: "Quitar todas las imágenes",
	[`${edit}.removeAllImagesMessage`]:
		"¿Seguro que quieres quitar todas las imágenes? No se puede deshacer.",
	[`${edit}.saveButtonLabel`]: "Guardar",
	[`${edit}.serverValidationError`]: "Algo salió mal",
	[`${grid}.failedFileUploadTitle`]: "No se pudo subir",
	[`${grid}.failedFileUploadDetail`]: "El archivo no se pudo subir. ¿Quieres quitarlo?",
	[`${grid}.failedFileUploadRemove`]: "Quitar",
	[`${grid}.cancelFileUploadTitle`]: "Cancelar la subida",
	[`${grid}.cancelFileUploadDetail`]: "¿Seguro que quieres cancelar esta subida?",
	[`${grid}.cancelFileUploadStop`]: "Detener",
	[`${grid}.invalidFileType`]: "Los archivos deben ser de uno de estos tipos: {validTypes}",
	[`${grid}.fileSizeLimit`]: "Cada archivo debe ocupar menos de {maxSize} MB",
	[`${grid}.maxFilesLimit`]: "No se pueden superar los {maxFiles} archivos",
	[`${grid}.cancelButton`]: "Cancelar",
	[`${grid}.imageWord`]: "imagen",
	[`${grid}.fileWord`]: "archivo",
};
