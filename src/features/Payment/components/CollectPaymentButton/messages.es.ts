export default {
	"features.Payment.components.CollectPaymentButton.unsupportedPaymentMethod":
		"Forma de pago no disponible",
};
