export const messages = {
	footerExpand: {
		id: "features.Schedule.components.AnytimeSectionFooter.expand",
		defaultMessage: "Expand",
	},
	footerCollapse: {
		id: "features.Schedule.components.AnytimeSectionFooter.collapse",
		defaultMessage: "Collapse",
	},
	rowExpand: {
		id: "features.Schedule.components.AnytimeToggleRow.expand",
		defaultMessage: "Expand",
	},
	rowCollapse: {
		id: "features.Schedule.components.AnytimeToggleRow.collapse",
		defaultMessage: "Collapse",
	},
};
