const section = "features.Payment.components.OfflinePaymentDetailsSection";
const number = "features.Payment.components.ReferenceNumberField";
const view = "features.Payment.views.RecordOfflinePaymentView";

export default {
	[`${view}.title`]: "Registrar un pago",
	[`${view}.recordPaymentButton`]: "Registrar pago de {amount}",
	[`${section}.enterPaymentDetailsTitle`]: "Datos del pago",
	[`${section}.paymentMethodLabel`]: "Forma de pago",
	[`${section}.datePlaceholder`]: "Fecha del pago",
	[`${section}.detailsPlaceholder`]: "Detalles",
	[`${section}.paymentMethodRequiredMessage`]: "Elige la forma de pago",
	[`${number}.checkNumberPlaceholder`]: "Número de cheque",
	[`${number}.chequeNumberPlaceholder`]: "Número de cheque",
	[`${number}.transactionNumberPlaceholder`]: "Número de transacción",
	[`${number}.referenceNumberPlaceholder`]: "Número de referencia",
};
