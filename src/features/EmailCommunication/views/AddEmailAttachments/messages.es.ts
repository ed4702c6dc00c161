/**
 * Maps message ids to their Spanish texts. The keys are built from the same prefixes as the ids in
 * messages.ts and must stay equal to them, as the id is what links the two.
 */
const view = "features.EmailCommunication.views.AddEmailAttachments";
const parts = `${view}.components`;

/**
 * Argument names stay in English, as the callers pass them: numErrors 1 gives "Se produjo este
 * error", 3 gives "Se produjeron estos errores".
 */
export default {
	[`${view}.addEmailAttachmentsHeader`]: "Agregar archivos",
	[`${view}.serverValidationError`]:
		"No se pudieron guardar los archivos. {numErrors, plural, =1 {Se produjo este error} other {Se produjeron estos errores}}:",
	[`${parts}.FileAttachments.exceededLimitMessage`]:
		"No se pudo adjuntar el archivo. Los archivos elegidos superan el límite de 10 MB.",
	[`${parts}.FileAttachments.uploadedFileText`]: "Archivos subidos",
	[`${parts}.FileAttachments.uploadErrorMessage`]: "No se pudo adjuntar el archivo.",
	[`${parts}.FileSizeLimitHeader.uploadSize`]: "Adjuntaste {currentSize} de un límite de {maxSize}",
	[`${parts}.WorkflowFileSelector.sectionTitle`]:
		"Archivos de: {type, select, Client {cliente} Job {trabajo} Quote {presupuesto} Request {solicitud} Invoice {factura} other {{type}}}",
	[`${parts}.SelectableListItem.defaultFileName`]: "archivo",
	[`${parts}.DefaultPDFItem.title`]:
		"{type, select, QUOTE {PDF del presupuesto} INVOICE {PDF de la factura} other {Archivo predeterminado}}",
};
