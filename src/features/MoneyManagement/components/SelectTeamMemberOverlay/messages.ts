import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.SelectTeamMemberOverlay";

export const messages = {
	selectTeamMemberOverlayTitle: {
		id: `${id}.selectTeamMemberOverlayTitle`,
		defaultMessage: "Select a team member",
	},
	selectTeamMemberListHeaderText: {
		id: `${id}.selectTeamMemberListHeaderText`,
		defaultMessage: "You can issue a card to any team member with an active Brisko account.",
	},
	SelectTeamMemberAccessibilityLabel: {
		id: `${id}.SelectTeamMemberAccessibilityLabel`,
		defaultMessage: "Select Team Member Overlay",
	},
} satisfies Record<string, MessageDescriptor>;
