import { defineMessages } from "react-intl";

export const messages = defineMessages({
	directionsLabel: {
		id: "components.AddressActions.directionsLabel",
		defaultMessage: "Directions",
	},
	omwLabel: { id: "components.AddressActions.omwLabel", defaultMessage: "On my way" },
});
