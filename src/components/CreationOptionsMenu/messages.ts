import { defineMessages } from "react-intl";

export const messages = defineMessages({
	sampleFailed: {
		id: "components.CreationOptionsMenu.sampleFailed",
		defaultMessage: "The sample couldn't be made. Try again, or start blank.",
	},
});
