import { defineMessages } from "react-intl";

export const messages = defineMessages({
	title: { id: "components.InstructionsCard.title", defaultMessage: "Instructions" },
});
