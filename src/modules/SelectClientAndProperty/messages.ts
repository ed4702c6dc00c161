export const messages = {
	stillLoading: {
		id: "modules.SelectClientAndProperty.stillLoading",
		defaultMessage: "Still loading. Try again in a moment",
	},
};
