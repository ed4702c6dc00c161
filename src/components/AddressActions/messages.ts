export const messages = {
	directionsLabel: {
		id: "components.AddressActions.directionsLabel",
		defaultMessage: "Directions",
	},
	omwLabel: { id: "components.AddressActions.omwLabel", defaultMessage: "On my way" },
	omwLoading: {
		id: "components.AddressActions.omwLoading",
		defaultMessage: "Your text is still loading. Try again in a moment.",
	},
	omwFailed: {
		id: "components.AddressActions.omwFailed",
		defaultMessage: "Your text couldn’t be loaded. Try again in a moment.",
	},
};
