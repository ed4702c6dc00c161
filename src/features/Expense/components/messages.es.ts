const id = "features.Expense.components";

export default {
	[`${id}.ExpenseDetailsInput.title`]: "Título",
	[`${id}.ExpenseDetailsInput.titleRequiredError`]: "Escribe un título para el gasto",
	[`${id}.ExpenseDetailsInput.characterLimitError`]: "Escribe un título de menos de 255 caracteres",
	[`${id}.ExpenseDetailsInput.description`]: "Descripción",
	[`${id}.ExpenseDetailsInput.total`]: "Total",
	[`${id}.ExpenseDetailsInput.negativeNumberError`]: "Escribe un monto positivo",
	[`${id}.ExpenseDetailsInput.totalAmountLimitError`]: "El total no puede superar 999,999.99",
	[`${id}.ReimbursableSelect.selectLabel`]: "Reembolsar a",
	[`${id}.ReimbursableSelect.selectA11yLabel`]: "Elige de la lista de usuarios activados",
	[`${id}.ReimbursableSelect.selectDefault`]: "No reembolsable",
	[`${id}.AccountingCodeSelect.selectLabel`]: "Código contable",
	[`${id}.AccountingCodeSelect.selectA11yLabel`]: "Elige de la lista de códigos contables",
	[`${id}.AccountingCodeSelect.selectDefault`]: "Ninguno",
	[`${id}.AccountingCodeSelect.emptyAccountingCodes`]:
		"No hay códigos contables. Para agregarlos, usa Brisko en tu navegador web",
	[`${id}.SelectedLinkedJob.linkedJob`]: "Trabajo vinculado",
	[`${id}.SelectedLinkedJob.changeJob`]: "Cambiar el trabajo vinculado",
	[`${id}.SelectedLinkedJob.removeJob`]: "Quitar el trabajo vinculado",
	[`${id}.SelectedLinkedJob.removeLinkedJobTitle`]: "¿Quitar el trabajo vinculado?",
	[`${id}.SelectedLinkedJob.removeLinkedJobExplanation`]:
		"El gasto dejará de estar vinculado a este trabajo",
	[`${id}.SelectedLinkedJob.cancelLabel`]: "Cancelar",
	[`${id}.SelectedLinkedJob.removeLabel`]: "Quitar",
	[`${id}.ReceiptUploadCard.attachReceiptHeader`]: "Adjuntar recibo",
	[`${id}.ReceiptUploadCard.cancelUploadHeader`]: "Quitar el recibo",
	[`${id}.ReceiptUploadCard.cancelUploadBody`]: "Se quitará el recibo adjunto de tu formulario",
	[`${id}.ReceiptUploadCard.cancelUploadConfirm`]: "Quitar",
	[`${id}.ReceiptUploadCard.cancelUploadCancel`]: "Cancelar",
	[`${id}.ExpenseErrorFeedback.loadFailTitle`]: "Algo salió mal",
	[`${id}.ExpenseErrorFeedback.loadFailDescription`]:
		"No se pudo cargar el contenido. Actualiza para intentarlo de nuevo.",
	[`${id}.ExpenseErrorFeedback.refreshLabel`]: "Actualizar",
	[`${id}.ExpenseErrorFeedback.offlineTitle`]: "Sin conexión",
	[`${id}.ExpenseErrorFeedback.offlineDescription`]: "No hay red. Revisa tu conexión a internet.",
};
