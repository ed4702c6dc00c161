import type { MessageDescriptor } from "react-intl";

export const messages = {
	permissionsCardTitle: {
		id: "features.User.components.PermissionsCard.permissionsCardTitle",
		defaultMessage: "Assigned role",
	},
	newUsersMessage: {
		id: "features.User.components.PermissionsCard.newUsersMessage",
		defaultMessage:
			"New users are assigned the Worker (Limited access) role by default. You can modify their permissions in {settingsLink} in Brisko Online Settings.",
	},
	settingsLinkText: {
		id: "features.User.components.PermissionsCard.settingsLinkText",
		defaultMessage: "Manage Team",
	},
} satisfies Record<string, MessageDescriptor>;
