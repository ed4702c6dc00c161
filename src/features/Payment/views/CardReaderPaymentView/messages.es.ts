/**
 * Spanish texts for taking a card payment, with a separate card reader or with the phone as the
 * reader. The default export is a flat map from message id to text, and its ids are the ones that
 * the descriptors in messages.ts carry. A lookup finds a text only if both ids agree to the
 * letter; otherwise react-intl falls back to the descriptor's English default. Names in braces are
 * placeholders that the calling code fills in, so they stay untranslated.
 */
const payment = "features.Payment";

/**
 * Some ids sit under TapToPayPaymentView or under components, not under this folder's name; they
 * must stay that way, because the descriptors use the same paths. `{progress}` receives a whole
 * number and the text adds the percent sign itself, so an update at 0.42 reads "Actualizando 42%".
 * The last entries spell out the prefix that the others take from the constant, so a new prefix
 * has to be written there, too. Both languages must agree on which errors say that nothing was
 * charged: cardNotRead, bankNotReached and interrupted.
 */
export default {
	[`${payment}.views.CardReaderPaymentView.invoiceHeaderTitle`]: "Cobrar un pago",
	[`${payment}.views.CardReaderPaymentView.quoteHeaderTitle`]: "Cobrar un anticipo",
	[`${payment}.views.CardReaderPaymentView.terminalErrorMessage`]:
		"Revisa que el lector de tarjetas esté cargado, que el Bluetooth y la ubicación estén activados y que la app Brisko tenga permiso para usarlos.",
	[`${payment}.views.CardReaderPaymentView.cardNotRead`]:
		"No se pudo leer ninguna tarjeta, así que no se cobró nada. Vuelve a intentarlo.",
	[`${payment}.views.CardReaderPaymentView.bankNotReached`]:
		"No se pudo contactar al banco de la tarjeta, así que no se cobró nada. Vuelve a intentarlo.",
	[`${payment}.views.CardReaderPaymentView.cardLeftInReader`]:
		"Saca la tarjeta del lector y vuelve a intentarlo.",
	[`${payment}.views.TapToPayPaymentView.interrupted`]:
		"El pago se interrumpió, así que no se cobró nada. Vuelve a intentarlo.",
	[`${payment}.views.TapToPayPaymentView.duringCall`]:
		"Los iPhone no aceptan tarjetas durante una llamada. Termina la llamada y vuelve a intentarlo.",
	[`${payment}.views.CardReaderPaymentView.chooseReader`]: "¿Cuál es tu lector de tarjetas?",
	[`${payment}.views.CardReaderPaymentView.chooseReaderDetail`]:
		"Su número termina en estas cifras.",
	[`${payment}.views.CardReaderPaymentView.askingBank`]: "Consultando al banco de la tarjeta...",
	[`${payment}.views.CardReaderPaymentView.done`]: "Listo",
	[`${payment}.views.CardReaderPaymentView.cancel`]: "Cancelar",
	[`${payment}.views.CardReaderPaymentView.tryAgain`]: "Reintentar",
	[`${payment}.components.PaymentHeader.genericPaymentMessage`]:
		"Monto del pago: {formattedBalance}",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderError.nativeErrorMessageHeader`]:
		"Algo salió mal",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderError.paymentErrorMessage`]:
		"El pago fue rechazado. Vuelve a intentarlo.",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderDiscovering.turnOnReaderMessage`]:
		"Enciende el lector de tarjetas y empieza a cobrar",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderDiscovering.discoveringReadersMessage`]:
		"Buscando lectores cercanos...",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderConnecting.readerFoundMessage`]:
		"Lector encontrado",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderConnecting.connectingReaderMessage`]:
		"Conectando...",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderConnecting.updatingReaderMessage`]:
		"Actualizando {progress}%",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderSettingUpPayment.settingUpPaymentMessage`]:
		"Preparando el pago...",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderAwaitingPayment.swipeTapInsertMessage`]:
		"Desliza, acerca o inserta la tarjeta",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderCapturingPayment.removeCardMessage`]:
		"Retira la tarjeta",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderCompletingPayment.processingMessage`]:
		"Procesando...",
	[`${payment}.components.CardReaderPaymentDisplay.CardReaderPaymentComplete.approvedMessage`]:
		"¡Aprobado!",
	[`${payment}.components.CardReaderPaymentDisplay.ConnectedReaderInfo.connectedReader`]:
		"Lector #{serial}",
	"features.Payment.views.TapToPayPaymentView.phoneErrorMessage":
		"Revisa que la ubicación esté activada, que el teléfono tenga un bloqueo de pantalla y que la app Brisko tenga permiso para usar la ubicación.",
	"features.Payment.views.TapToPayPaymentView.phoneIsOpen":
		"Este teléfono no cobra tarjetas mientras las opciones de desarrollador estén activadas o se grabe su pantalla. Desactívalo en la configuración del teléfono y vuelve a intentarlo.",
	"features.Payment.views.TapToPayPaymentView.preparingPhone": "Preparando este teléfono...",
	"features.Payment.views.TapToPayPaymentView.holdNearPhone": "Acerca aquí para pagar",
	"features.Payment.views.TapToPayPaymentView.holdNearPhoneDetail":
		"Acerca una tarjeta, un teléfono o un reloj a este teléfono.",
};
