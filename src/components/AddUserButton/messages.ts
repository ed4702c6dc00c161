import { defineMessages } from "react-intl";

export const messages = defineMessages({
	addA11yLabel: {
		id: "components.EditAssignedTeam.components.AddUserButton.addA11yLabel",
		defaultMessage: "Add new user",
	},
});
