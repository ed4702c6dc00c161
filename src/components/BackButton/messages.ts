import { defineMessages } from "react-intl";

export const messages = defineMessages({
	back: { id: "components.BackButton.back", defaultMessage: "Back" },
});
