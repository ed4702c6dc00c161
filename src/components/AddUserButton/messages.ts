/**
 * The button's label for screen readers; its id keys the translation.
 */
export const messages = {
	addA11yLabel: {
		id: "components.EditAssignedTeam.components.AddUserButton.addA11yLabel",
		defaultMessage: "Add new user",
	},
};
