/**
 * Spanish text for the billing card, keyed by message id.
 */
export default {
	"features.Client.components.Cards.billingCardTitle": "Dirección de facturación",
};
