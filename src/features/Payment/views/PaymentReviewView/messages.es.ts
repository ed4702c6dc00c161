const view = "features.Payment.views.PaymentReviewView";

export default {
	[`${view}.title`]: "Revisar el pago",
	[`${view}.chargePaymentButton`]: "Cobrar {amount}",
};
