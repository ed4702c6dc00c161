const id = "features.Home.components.Receptionist";

export const messages = {
	receptionistCardTitle: {
		id: `${id}.receptionistCardTitle`,
		defaultMessage: "Receptionist",
	},
	viewAll: { id: `${id}.viewAll`, defaultMessage: "View All" },
	todayCount: {
		id: `${id}.todayCount`,
		defaultMessage:
			"{count, plural, =0 {No new conversations} one {# new conversation today} other {# new conversations today}}",
	},
	needsActionCount: {
		id: `${id}.needsActionCount`,
		defaultMessage: "{count, plural, one {# needs action} other {# need action}}",
	},
	needsActionCountAccessibilityLabel: {
		id: `${id}.needsActionCountAccessibilityLabel`,
		defaultMessage: "View all receptionist sessions that need action",
	},
};
