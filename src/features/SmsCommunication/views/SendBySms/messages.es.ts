const view = "features.SmsCommunication.views.SendBySms";
const input = `${view}.components.RecipientInput`;

export default {
	[`${view}.sendBySms`]: "Mensaje de texto",
	[`${view}.sendInvoiceBySms`]: "Enviar factura por SMS",
	[`${view}.sendQuoteBySms`]: "Enviar presupuesto por SMS",
	[`${view}.sendJobBySms`]: "Enviar confirmación por SMS",
	[`${view}.sendTextButton`]: "Enviar SMS",
	[`${view}.messageContent`]: "Mensaje",
	[`${view}.messageReqValidation`]: "El mensaje no puede estar vacío",
	[`${view}.messageCharLimitValidation`]: "El mensaje debe tener menos de 1600 caracteres",
	[`${view}.serverValidationError`]: "No se pudo enviar el mensaje. Se produjeron estos errores:",
	[`${view}.invoiceSuccessfullySent`]: "Factura enviada",
	[`${view}.jobSuccessfullySent`]: "Confirmación de reserva enviada",
	[`${view}.quoteSuccessfullySent`]: "Presupuesto enviado",
	[`${view}.assessmentConfirmationSuccessfullySent`]: "Confirmación de reserva enviada",
	[`${input}.label`]: "Para:",
	[`${input}.searchAccessibilityLabel`]: "Buscar por nombre o número de teléfono",
	[`${input}.searchAccessibilityHint`]: "Puedes buscar clientes por nombre o número de teléfono",
	[`${input}.searchResultsLabel`]: "Contactos",
	[`${input}.searchResultsAccessibilityLabel`]: "Teléfonos del cliente",
	[`${input}.searchResultsAccessibilityHint`]: "Elige un teléfono del cliente",
	[`${input}.recipientRequired`]: "Indica al menos un número de teléfono",
	[`${input}.invalidPhoneNumber`]:
		"{searchTerm} no es un número de teléfono válido. Revisa el formato e inténtalo de nuevo.",
};
