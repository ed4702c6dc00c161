import type { MessageDescriptor } from "react-intl";

const id = "components.TeamSelector" as const;
const search = `${id}.components.TeamSearch` as const;
const toggle = `${id}.components.ToggleSelectAll` as const;

export const messages = {
	noResults: { id: `${id}.noResults`, defaultMessage: "No results" },
	searchPlaceholder: { id: `${search}.searchPlaceholder`, defaultMessage: "Search" },
	teamSearchA11YLabel: { id: `${search}.teamSearchA11YLabel`, defaultMessage: "Search" },
	teamSearchA11YHint: {
		id: `${search}.teamSearchA11YHint`,
		defaultMessage: "Search for team members",
	},
	selectAllTeamMembers: { id: `${toggle}.selectAllTeamMembers`, defaultMessage: "Select all" },
	deselectAllTeamMembers: {
		id: `${toggle}.deselectAllTeamMembers`,
		defaultMessage: "Deselect all",
	},
	numberOfSelectedUsers: {
		id: `${toggle}.numberOfSelectedUsers`,
		defaultMessage: "{numOfSelectedUsers} selected",
	},
} satisfies Record<string, MessageDescriptor>;
