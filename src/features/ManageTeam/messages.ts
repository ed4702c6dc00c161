export const messages = {
	noTeamMembers: {
		id: "features.ManageTeam.noTeamMembers",
		defaultMessage: "No team members",
	},
	title: { id: "features.ManageTeam.title", defaultMessage: "Manage team" },
};
