import { defineMessages } from "react-intl";

export const messages = defineMessages({
	modalClose: { id: "components.CloseModalButton.modalClose", defaultMessage: "Close" },
});
