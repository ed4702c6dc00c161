/**
 * Describes the tab bar's texts for screen readers, with English as the default. The translations
 * are found by id, so a changed id must change there too.
 */
export const messages = {
	bottomTabA11yLabel: {
		id: "components.BottomTabs.bottomTabA11yLabel",
		defaultMessage: "Bottom Tab Navigation Bar",
	},
	activeTimerA11yLabel: {
		id: "components.BottomTabs.activeTimerA11yLabel",
		defaultMessage: "Active Timer Indicator",
	},
	inactiveTimerA11yLabel: {
		id: "components.BottomTabs.inactiveTimerA11yLabel",
		defaultMessage: "Inactive Timer Indicator",
	},
	badgeCountA11yLabel: {
		id: "components.BottomTabs.components.badgeCountA11yLabel",
		defaultMessage: "Badge Count",
	},
};
