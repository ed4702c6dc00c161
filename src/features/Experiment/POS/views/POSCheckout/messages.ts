export const messages = {
	close: {
		id: "navigation.components.StackNavigation.topNavHeaderRightAccessibilityLabel",
		defaultMessage: "Close",
	},
};
