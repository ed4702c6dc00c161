const payment = "features.Experiment.POS.components.Payment";
const outcome = `${payment}.PaymentOutcomeView`;
const failed = `${payment}.components.PaymentFailedView`;
const heading = `${payment}.components.PaymentSuccessViewHeading`;
const success = `${payment}.components.PaymentSuccessView`;
const sheet = `${payment}.components.PaymentSuccessBottomSheet`;

export default {
	[`${outcome}.paymentIncompleteTitle`]: "Pago sin completar",
	[`${outcome}.tryAgainLabel`]: "Reintentar",
	[`${outcome}.doneButtonLabel`]: "Listo",
	[`${outcome}.closeButtonLabel`]: "Cerrar",
	[`${outcome}.receiptConfirmationText`]: "El recibo se envió por correo a",
	[`${outcome}.receiptTextedText`]: "El recibo se envió por SMS a",
	[`${failed}.paymentFailedHeading`]: "El pago no se hizo",
	[`${failed}.paymentFailedText`]: "No se pudo procesar el pago",
	[`${failed}.backToPaymentMethodLabel`]: "Volver a confirmar el monto",
	[`${heading}.paymentSuccessTitle`]: "Cobraste ",
	[`${heading}.paymentSuccessSubtitle`]: "Completa los datos del cliente para enviarle un recibo:",
	[`${success}.firstNameRequired`]: "El nombre es obligatorio",
	[`${success}.emailOrPhoneRequired`]:
		"Hace falta un correo electrónico o un teléfono que reciba mensajes de texto",
	[`${success}.requiredFieldsMissing`]: "Faltan datos obligatorios",
	[`${success}.serverValidationError`]:
		"No se puede guardar el cliente. Hay que hacer estos cambios:",
	[`${success}.sendReceiptButton`]: "Enviar recibo",
	[`${sheet}.sendEmail`]: "Enviar recibo por correo",
	[`${sheet}.sendSms`]: "Enviar recibo por SMS",
	[`${sheet}.preparing`]: "Preparando el recibo",
	[`${sheet}.receiptSentSuccessfully`]: "Recibo enviado a {clientName}",
	[`${sheet}.receiptSentFailed`]: "No se pudo enviar el recibo a {clientName}",
};
