/**
 * English texts for the location timers overlay, as descriptors whose ids share one prefix. The
 * Spanish texts repeat the prefix and the names after it, so a renamed id has to change in both
 * places.
 */
const id = "components.LocationTimersOverlay";

/**
 * Titles and descriptions form three pairs: without a suffix, with `Disabled` and with
 * `ReminderMode`. `getTexts` picks both halves of a pair together, so a new case needs both.
 */
export const messages = {
	overlayTitle: { id: `${id}.overlayTitle`, defaultMessage: "Automatically track visit time" },
	overlayTitleDisabled: {
		id: `${id}.overlayTitleDisabled`,
		defaultMessage: "Location timers turned off",
	},
	overlayTitleReminderMode: {
		id: `${id}.overlayTitleReminderMode`,
		defaultMessage: "Never lose track of timers",
	},
	overlayDescription: {
		id: `${id}.overlayDescription`,
		defaultMessage:
			"Location timers track time automatically for visits in your schedule when arriving and leaving a client's property.",
	},
	overlayDescriptionDisabled: {
		id: `${id}.overlayDescriptionDisabled`,
		defaultMessage:
			"Location timers have been turned off for this account. Visit time must be tracked manually.",
	},
	overlayDescriptionReminderMode: {
		id: `${id}.overlayDescriptionReminderMode`,
		defaultMessage:
			"Location timers will remind you to track time for visits in your schedule when arriving and leaving a client's property.",
	},
	buttonToTimerPreferences: {
		id: `${id}.buttonToTimerPreferences`,
		defaultMessage: "Try Location Timers",
	},
	buttonToHelpCenter: { id: `${id}.buttonToHelpCenter`, defaultMessage: "How Does This Work?" },
	buttonGotIt: { id: `${id}.buttonGotIt`, defaultMessage: "Got It" },
};
