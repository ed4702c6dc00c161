/**
 * Maps message ids to their Spanish texts for collecting payments and deposits. The result is one
 * flat object, whose keys are built from a shared prefix, and every id declared in messages.ts has
 * an entry here. react-intl finds a text by its id, so a key has to match the id there character
 * for character. For an id without a translation it falls back to the English defaultMessage, so a
 * mistyped key shows up as English text and not as a crash. The prefix is written out in both
 * files and has to be changed in both together.
 */
const overlay = "features.Payment.components.PaymentOverlay";

/**
 * The keys follow the ids, not the property names in messages.ts: the one ending in
 * paymentCollectAllyLabel belongs to the property paymentCollectA11yLabel. The names in braces,
 * {email} and {amount}, are filled in at run time and must stay untranslated, though they may move
 * within the sentence, as in "Pago de {amount} cobrado". The "No" and "Sí" of stay and leave
 * answer the question in the exitTitle texts, so these have to remain yes-or-no questions in which
 * yes means leaving. Check and cheque number have separate ids because English spells them in two
 * ways; in Spanish both read the same.
 */
export default {
	[`${overlay}.paymentOverlayTitle`]: "Cobrar un pago",
	[`${overlay}.depositOverlayTitle`]: "Cobrar un anticipo",
	[`${overlay}.paymentCollectedOverlayTitle`]: "Pago cobrado",
	[`${overlay}.paymentCollectText`]: "Cobrar",
	[`${overlay}.depositCollectText`]: "Cobrar anticipo",
	[`${overlay}.paymentCollectAllyLabel`]: "Botón Cobrar",
	[`${overlay}.depositCollectA11yLabel`]: "Botón Cobrar anticipo",
	[`${overlay}.paymentProcessingText`]: "Procesando",
	[`${overlay}.paymentProcessingA11yLabel`]: "Procesando el pago",
	[`${overlay}.paymentOverlayDisabledA11yLabel`]: "Estamos procesando el pago; espera, por favor",
	[`${overlay}.paymentReceiptSent`]: "Recibo enviado a {email}",
	[`${overlay}.approveAndCollectButton`]: "Aprobar y cobrar el anticipo después",
	[`${overlay}.stay`]: "No",
	[`${overlay}.leave`]: "Sí",
	[`${overlay}.components.FailedPaymentStatus.defaultErrorMessage`]: "Algo salió mal",
	[`${overlay}.components.FailedPaymentStatus.unclearHeading`]: "Pago sin completar",
	[`${overlay}.components.FailedPaymentStatus.defaultSubHeadingErrorMessage`]:
		"El pago falló; vuelve a intentarlo",
	[`${overlay}.components.FailedPaymentStatus.primaryButtonLabel`]: "Reintentar",
	[`${overlay}.components.PaymentLoadAndErrorWrapper.defaultErrorTitle`]: "Algo salió mal",
	[`${overlay}.components.PaymentLoadAndErrorWrapper.defaultErrorSubtitle`]:
		"Vuelve a intentarlo más tarde",
	[`${overlay}.components.SuccessPaymentStatus.paymentSuccessfulHeader`]:
		"Pago de {amount} cobrado",
	[`${overlay}.components.SuccessPaymentStatus.primaryButtonLabel`]: "Listo",
	[`${overlay}.components.SuccessPaymentStatus.viewReceiptLabel`]: "Ver recibo",
	[`${overlay}.components.PaymentAmountActionItem.paymentAmountTitle`]: "Monto del pago",
	[`${overlay}.components.PaymentMethodActionItem.paymentMethod`]: "Forma de pago",
	[`${overlay}.components.PaymentMethodActionItem.noPaymentMethodSelectedError`]:
		"Elige una forma de pago",
	[`${overlay}.components.PaymentDetailsActionItem.dateTitle`]: "Fecha",
	[`${overlay}.components.PaymentDetailsActionItem.checkNumberTitle`]: "Número de cheque",
	[`${overlay}.components.PaymentDetailsActionItem.chequeNumberTitle`]: "Número de cheque",
	[`${overlay}.components.PaymentDetailsActionItem.transactionNumberTitle`]:
		"Número de transacción",
	[`${overlay}.components.PaymentDetailsActionItem.referenceNumberTitle`]: "Número de referencia",
	[`${overlay}.components.PaymentDetailsActionItem.detailsTitle`]: "Detalles",
	[`${overlay}.components.PaymentAmountOverlay.editPaymentAmountTitle`]: "Editar el monto",
	[`${overlay}.components.PaymentAmountOverlay.editAmountA11yLabel`]: "Monto del pago",
	[`${overlay}.components.PaymentAmountOverlay.saveButtonLabel`]: "Guardar monto",
	[`${overlay}.components.PaymentAmountOverlay.negativeNumberError`]:
		"El monto debe ser mayor que cero",
	[`${overlay}.components.PaymentAmountOverlay.invalidCharacters`]: "Escribe un número",
	[`${overlay}.components.PaymentAmountOverlay.maxLengthError`]:
		"Escribe un número de menos de 10 caracteres",
	[`${overlay}.components.PaymentAmountOverlay.higherThanTotalError`]:
		"El monto no puede superar el saldo de la factura",
	[`${overlay}.components.PaymentAmountOverlay.exitTitle`]: "¿Seguro que quieres cancelar?",
	[`${overlay}.components.PaymentAmountOverlay.exitMessage`]: "Perderás los cambios sin guardar.",
	[`${overlay}.components.OfflinePaymentDetailsOverlay.editPaymentDetails`]:
		"Editar los detalles del pago",
	[`${overlay}.components.OfflinePaymentDetailsOverlay.saveButtonLabel`]: "Guardar detalles",
	[`${overlay}.components.OfflinePaymentDetailsOverlay.datePlaceholder`]: "Fecha",
	[`${overlay}.components.OfflinePaymentDetailsOverlay.detailsPlaceholder`]: "Detalles",
	[`${overlay}.components.OfflinePaymentDetailsOverlay.exitTitle`]: "¿Seguro que quieres cancelar?",
	[`${overlay}.components.OfflinePaymentDetailsOverlay.exitMessage`]:
		"Perderás los cambios sin guardar.",
	[`${overlay}.components.PaymentMethodCreateOverlay.paymentMethodCreateOverlayTitle`]:
		"Agregar una tarjeta",
	[`${overlay}.components.PaymentMethodCreateOverlay.useThisCardButtonTitle`]: "Usar esta tarjeta",
	[`${overlay}.components.PaymentMethodCreateOverlay.defaultErrorMessage`]:
		"Vuelve a intentarlo más tarde",
	[`${overlay}.components.PaymentMethodCreateOverlay.exitTitle`]: "¿Seguro que quieres cancelar?",
	[`${overlay}.components.PaymentMethodCreateOverlay.exitMessage`]:
		"Perderás los cambios sin guardar.",
};
