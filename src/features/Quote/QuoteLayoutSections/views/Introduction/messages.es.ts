const screen = "features.Quote.QuoteLayoutSections.views.Introduction";
const edit = "features.Quote.QuoteLayoutSections.components.Introduction.IntroductionEdit";

export default {
	[`${screen}.addIntroduction`]: "Agregar introducción",
	[`${screen}.editIntroduction`]: "Editar la introducción",
	[`${edit}.saveButtonLabel`]: "Guardar",
	[`${edit}.moreActionsRemoveLabel`]: "Quitar la introducción",
	[`${edit}.removeConfirmTitle`]: "Quitar la introducción",
	[`${edit}.removeConfirmMessage`]: "¿Seguro que quieres quitar esta introducción?",
	[`${edit}.serverValidationError`]: "Algo salió mal",
	[`${edit}.titlePlaceholder`]: "Título",
	[`${edit}.descriptionPlaceholder`]: "Descripción",
	[`${edit}.titleMaxLength`]: "El título puede tener 255 caracteres como máximo",
	[`${edit}.descriptionMaxLength`]: "La descripción puede tener 10,000 caracteres como máximo",
	[`${edit}.imageInputLabel`]: "Agregar una imagen",
	[`${edit}.invalidFileType`]: "La imagen debe ser de uno de estos tipos: {validTypes}",
	[`${edit}.invalidFileSize`]: "La imagen debe ocupar menos de {maxFileSize} MB",
	[`${edit}.uploadFailed`]: "No se pudo subir la imagen. Inténtalo de nuevo.",
	[`${edit}.imageWord`]: "imagen",
	[`${edit}.stopUploadTitle`]: "¿Detener la subida?",
	[`${edit}.stopUploadDetail`]: "La imagen no se guardará con la introducción.",
	[`${edit}.keepUploading`]: "Seguir subiendo",
	[`${edit}.stopUpload`]: "Detener",
};
