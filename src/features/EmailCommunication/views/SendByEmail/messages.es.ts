const view = "features.EmailCommunication.views.SendByEmail";
const wrapper = `${view}.components.RecipientInputWrapper`;
const input = `${view}.components.EmailRecipientInput`;

export default {
	[`${view}.title`]:
		"{emailType, select, BALANCE_ADJUSTMENT_RECEIPT_SENT {Enviar recibo} INVOICE_SENT {Enviar factura} JOB_FORM_SENT {Enviar formulario} QUOTE_SENT {Enviar presupuesto} ASSESSMENT_BOOKED {Enviar confirmación} other {Correo}}",
	[`${view}.defaultFileName`]:
		"{emailType, select, BALANCE_ADJUSTMENT_RECEIPT_SENT {recibo} INVOICE_SENT {factura} JOB_FORM_SENT {formulario} QUOTE_SENT {presupuesto} other {documento}}.pdf",
	[`${view}.subjectContent`]: "Asunto",
	[`${view}.messageContent`]: "Mensaje",
	[`${view}.messageRequired`]: "El mensaje no puede estar vacío",
	[`${view}.attachmentsTitle`]: "Archivos adjuntos",
	[`${view}.sendCopy`]: "Enviarme una copia",
	[`${view}.sendEmailButton`]: "Enviar correo",
	[`${view}.toast`]:
		"{emailType, select, BALANCE_ADJUSTMENT_RECEIPT_SENT {Recibo enviado} INVOICE_SENT {Factura enviada} JOB_FORM_SENT {Formulario enviado} QUOTE_SENT {Presupuesto enviado} ASSESSMENT_BOOKED {Confirmación de reserva enviada} other {Correo enviado}}",
	[`${view}.serverValidationError`]:
		"No se pudo enviar el correo. {numErrors, plural, =1 {Se produjo este error} other {Se produjeron estos errores}}:",
	[`${wrapper}.recipientInputLabel`]: "Para:",
	[`${wrapper}.ccInputLabel`]: "CC:",
	[`${wrapper}.searchResultsHeader`]: "Contactos",
	[`${wrapper}.searchResultsAccessibilityLabel`]: "Resultados de clientes",
	[`${wrapper}.searchResultsAccessibilityHint`]: "Búsqueda de clientes",
	[`${wrapper}.addCcOnly`]: "CC",
	[`${wrapper}.addCcAndReplyTo`]: "CC, de {replyToName} ({replyToEmail})",
	[`${input}.recipientRequired`]: "Indica al menos una dirección de correo",
	[`${input}.invalidEmail`]:
		"{searchTerm} no es una dirección de correo válida. Revísala e inténtalo de nuevo.",
	[`${input}.searchAccessibilityLabel`]: "Buscar por nombre o correo",
	[`${input}.searchAccessibilityHint`]:
		"Puedes buscar los contactos del cliente por nombre o correo",
	[`${view}.components.EmailReplyToInput.selectReplyTo`]: "Las respuestas van a",
};
