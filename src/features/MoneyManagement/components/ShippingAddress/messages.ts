import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.ShippingAddress";

export const messages = {
	cityRequired: { id: `${id}.cityRequired`, defaultMessage: "City is required" },
	stateRequired: { id: `${id}.stateRequired`, defaultMessage: "State is required" },
	zipCodeRequired: { id: `${id}.zipCodeRequired`, defaultMessage: "Zip code is required" },
	onlyUSAddresses: {
		id: `${id}.onlyUSAddresses`,
		defaultMessage: "Only US addresses are permitted",
	},
	addressRequired: { id: `${id}.addressRequired`, defaultMessage: "Street is required" },
} satisfies Record<string, MessageDescriptor>;
