export const messages = {
	noEmailAddress: {
		id: "features.User.hooks.noEmailAddress",
		defaultMessage: "{name} can't join without an email address",
	},
	addItFirst: {
		id: "features.User.hooks.addItFirst",
		defaultMessage: "You can also add it later, in the team list.",
	},
	inviteAnyway: { id: "features.User.hooks.inviteAnyway", defaultMessage: "Invite Anyway" },
};
