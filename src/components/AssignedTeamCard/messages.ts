export const messages = {
	assignedTeamCardA11YLabel: {
		id: "components.AssignedTeamCard.assignTeamCardA11YLabel",
		defaultMessage: "Assigned Team card",
	},
	assignedTeamTitle: {
		id: "components.AssignedTeamCard.assignedTeamTitle",
		defaultMessage: "Team",
	},
	unassigned: { id: "components.AssignedTeamCard.unassigned", defaultMessage: "Unassigned" },
};
