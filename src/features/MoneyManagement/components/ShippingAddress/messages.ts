import { defineMessages } from "react-intl";

const id = "features.MoneyManagement.components.ShippingAddress" as const;

export const messages = defineMessages({
	cityRequired: { id: `${id}.cityRequired`, defaultMessage: "City is required" },
	stateRequired: { id: `${id}.stateRequired`, defaultMessage: "State is required" },
	zipCodeRequired: { id: `${id}.zipCodeRequired`, defaultMessage: "Zip code is required" },
	addressRequired: { id: `${id}.addressRequired`, defaultMessage: "Street is required" },
});
