import { defineMessages } from "react-intl";

export const messages = defineMessages({
	billingCardTitle: {
		id: "features.Client.components.Cards.billingCardTitle",
		defaultMessage: "Billing address",
	},
});
