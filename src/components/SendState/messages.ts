import { defineMessages } from "react-intl";

export const messages = defineMessages({
	waiting: { id: "components.SendState.waiting", defaultMessage: "Not sent yet" },
	failed: { id: "components.SendState.failed", defaultMessage: "Not accepted" },
});
