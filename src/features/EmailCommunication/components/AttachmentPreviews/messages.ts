import { defineMessages } from "react-intl";

export const messages = defineMessages({
	image: { id: "features.EmailCommunication.components.image", defaultMessage: "image" },
	file: { id: "features.EmailCommunication.components.file", defaultMessage: "file" },
});
