/**
 * Declares the billing card's title; translations find it by `id`.
 */
export const messages = {
	billingCardTitle: {
		id: "features.Client.components.Cards.billingCardTitle",
		defaultMessage: "Billing address",
	},
};
