const id = "features.Home.components.Schedule";

export const messages = {
	anytimeLabel: { id: `${id}.anytimeLabel`, defaultMessage: "Anytime" },
	/** Has to fit into a pin on the map. */
	anytimePin: { id: `${id}.anytimePin`, defaultMessage: "Anytime" },
	itemTimeFallback: { id: `${id}.itemTimeFallback`, defaultMessage: "Unknown time" },
	activeStatusLabel: { id: `${id}.activeStatusLabel`, defaultMessage: "Active" },
	lateStatusLabel: { id: `${id}.lateStatusLabel`, defaultMessage: "Late" },
	completeStatusLabel: { id: `${id}.completeStatusLabel`, defaultMessage: "Complete" },
	activeTimerAccessibilityLabel: {
		id: `${id}.activeTimerAccessibilityLabel`,
		defaultMessage: "Active timer duration",
	},
	trackedTimeAccessibilityLabel: {
		id: `${id}.trackedTimeAccessibilityLabel`,
		defaultMessage: "Time tracked",
	},
	permissionErrorMessage: {
		id: `${id}.permissionErrorMessage`,
		defaultMessage: "You do not have permission to access this view",
	},
	noVisitsScheduledText: {
		id: `${id}.noVisitsScheduledText`,
		defaultMessage: "No visits scheduled today",
	},
	couldNotLoad: { id: `${id}.couldNotLoad`, defaultMessage: "Data could not load" },
	tryAgain: { id: `${id}.tryAgain`, defaultMessage: "Try Again" },
	createJobText: { id: `${id}.createJobText`, defaultMessage: "Schedule a New Job" },
	appointmentListAccessibilityLabel: {
		id: `${id}.appointmentListAccessibilityLabel`,
		defaultMessage: "Appointment list",
	},
	scheduleHeaderText: { id: `${id}.scheduleHeaderText`, defaultMessage: "Up Next" },
	scheduleHeaderCTAText: { id: `${id}.scheduleHeaderCTAText`, defaultMessage: "View all" },
	multipleLabel: { id: `${id}.multipleLabel`, defaultMessage: "Multiple" },
	defaultAssessmentTitle: {
		id: `${id}.defaultAssessmentTitle`,
		defaultMessage: "Request for {clientName}",
	},
	defaultVisitTitle: { id: `${id}.defaultVisitTitle`, defaultMessage: "Visit for {clientName}" },
	visitsRevenue: {
		id: `${id}.visitsRevenue`,
		defaultMessage: "{visits} {visits, plural, one {visit} other {visits}} worth {worth}",
	},
	visitsToday: {
		id: `${id}.visitsToday`,
		defaultMessage: "{visits} {visits, plural, one {visit} other {visits}} today",
	},
	visitsComplete: {
		id: `${id}.visitsComplete`,
		defaultMessage: "{number} {number, plural, one {visit} other {visits}} complete",
	},
	allVisitsComplete: { id: `${id}.allVisitsComplete`, defaultMessage: "All visits complete" },
	jobFormIncomplete: { id: `${id}.jobFormIncomplete`, defaultMessage: "Job form incomplete" },
	jobFormsIncomplete: { id: `${id}.jobFormsIncomplete`, defaultMessage: "Job forms incomplete" },
};
