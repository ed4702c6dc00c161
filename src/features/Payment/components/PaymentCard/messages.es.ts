export default {
	"features.Payment.components.PaymentCard.headerTitle": "Pagos",
	"features.Payment.components.PaymentCard.paymentCardA11YLabel": "Pagos",
	"features.Payment.components.PaymentCard.refundTitle": "Reembolso",
	"features.Payment.components.PaymentCard.tipRefundTitle": "Reembolso de propina ({amount})",
};
