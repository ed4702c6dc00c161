export const messages = {
	iconAccessibilityLabel: {
		id: "components.TitledDetail.iconAccessibilityLabel",
		defaultMessage: "Icon",
	},
};
