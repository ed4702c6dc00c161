export default {
	"features.Payment.components.PaymentMethod.maskedLast4": "•••• {last4}",
	"features.Payment.components.PaymentMethod.creditCardDefaultLabel": "Predeterminada",
	"features.Payment.components.PaymentMethod.creditCardExpiredLabel": "Vencida",
	"features.Payment.components.PaymentMethod.creditCardExpiry": "Vence {month}/{year}",
};
