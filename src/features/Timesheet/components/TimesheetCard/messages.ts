import type { MessageDescriptor } from "react-intl";

const id = "features.Timesheet.components.TimesheetCard";

export const messages = {
	trackedTimeLabel: { id: `${id}.trackedTimeLabel`, defaultMessage: "Tracked time:" },
	edit: { id: `${id}.timesheetEdit`, defaultMessage: "Edit" },
	/** For screen readers: which of the entries. */
	editA11YLabel: { id: `${id}.editA11YLabel`, defaultMessage: "Edit {entry}, {time}" },
	button: { id: `${id}.runningTimesheetCardButton`, defaultMessage: "Stop Timer" },
	approved: { id: `${id}.approved`, defaultMessage: "Approved" },
	openVisit: { id: `${id}.openVisit`, defaultMessage: "Open visit {title}" },
	untitledVisit: { id: `${id}.untitledVisit`, defaultMessage: "Visit" },
} satisfies Record<string, MessageDescriptor>;
