import { defineMessages } from "react-intl";

export const messages = defineMessages({
	title: { id: "features.ManageTeam.title", defaultMessage: "Manage team" },
});
