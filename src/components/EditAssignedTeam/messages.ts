const id = "components.EditAssignedTeam" as const;

export const messages = {
	assignedTeamTitle: { id: `${id}.assignedTeamTitle`, defaultMessage: "Team" },
	saveAssignedTeamLabel: { id: `${id}.saveAssignedTeamLabel`, defaultMessage: "Save Team" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Team can't be saved. The following changes need to be made:",
	},
};
