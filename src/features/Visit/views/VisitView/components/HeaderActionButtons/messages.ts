import type { MessageDescriptor } from "react-intl";

const buttons = "features.Visit.views.VisitView.components.HeaderActionButtons";

export const messages = {
	completeVisit: { id: `${buttons}.completeVisit`, defaultMessage: "Complete Visit" },
	/** Only for screen readers. */
	hasBeenCompleted: { id: `${buttons}.hasBeenCompleted`, defaultMessage: "Visit completed" },
	isOpen: { id: `${buttons}.isOpen`, defaultMessage: "Visit reopened" },
	timerRuns: { id: `${buttons}.timerRuns`, defaultMessage: "Timer started" },
	timerStands: { id: `${buttons}.timerStands`, defaultMessage: "Timer stopped" },
	getDirections: { id: `${buttons}.getDirections`, defaultMessage: "Get Directions" },
	uncompleteVisit: { id: `${buttons}.uncompleteVisit`, defaultMessage: "Completed" },
	reopenVisit: { id: `${buttons}.reopenVisit`, defaultMessage: "Reopen Visit" },
	scheduleNewVisit: { id: `${buttons}.scheduleNewVisit`, defaultMessage: "Schedule New Visit" },
	deleteVisit: { id: `${buttons}.deleteVisit`, defaultMessage: "Delete Visit" },
	deleteVisitAlertHeader: {
		id: `${buttons}.deleteVisitAlertHeader`,
		defaultMessage: "Delete Visit?",
	},
	deleteVisitAlertBody: {
		id: `${buttons}.deleteVisitAlertBody`,
		defaultMessage: "This visit will be permanently deleted",
	},
	visitDeletedToastLabel: {
		id: `${buttons}.visitDeletedToastLabel`,
		defaultMessage: "Visit deleted",
	},
} satisfies Record<string, MessageDescriptor>;
