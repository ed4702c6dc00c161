export const messages = {
	notForYou: {
		id: "navigation.links.notForYou",
		defaultMessage: "You don't have access to this page",
	},
	notOpened: {
		id: "navigation.links.notOpened",
		defaultMessage: "Couldn't connect to open this page",
	},
	used: {
		id: "navigation.links.invitationUsed",
		defaultMessage: "This invitation has already been accepted",
	},
	incomplete: {
		id: "navigation.links.invitationIncomplete",
		defaultMessage: "This invitation still needs your email address. Ask your admin to add it.",
	},
	unknown: {
		id: "navigation.links.invitationUnknown",
		defaultMessage: "This invitation is no longer valid",
	},
	unanswered: {
		id: "navigation.links.invitationUnanswered",
		defaultMessage: "Couldn't check your invitation",
	},
	logoutToJoin: {
		id: "navigation.links.logoutToJoin",
		defaultMessage: "Logout to accept the invitation?",
	},
	logout: { id: "navigation.links.logout", defaultMessage: "Logout" },
	stillSignedIn: {
		id: "navigation.links.stillSignedIn",
		defaultMessage: "You're still logged in.",
	},
	openAgain: {
		id: "navigation.links.openInvitationAgain",
		defaultMessage: "You're still logged in. Open the invitation again when you're back online.",
	},
};
