import { defineMessages } from "react-intl";

export const messages = defineMessages({
	iconAccessibilityLabel: {
		id: "components.TitledDetail.iconAccessibilityLabel",
		defaultMessage: "Icon",
	},
});
