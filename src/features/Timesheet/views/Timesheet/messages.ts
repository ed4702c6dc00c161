import type { MessageDescriptor } from "react-intl";

export const messages = {
	title: { id: "features.Timesheet.TimesheetView", defaultMessage: "Timesheet" },
	trackedTimeHeading: {
		id: "features.Timesheet.components.TrackedTime.trackedTimeHeader",
		defaultMessage: "Tracked time",
	},
	emptyTimeSheetHeaderToday: {
		id: "features.Timesheet.components.EmptyTimesheet.emptyTimeSheetHeaderToday",
		defaultMessage: "No time entries for today",
	},
	emptyTimeSheetSubtextToday: {
		id: "features.Timesheet.components.EmptyTimesheet.emptyTimeSheetSubtextToday",
		defaultMessage: "You can track your time by clocking in",
	},
	generalTimer: {
		id: "features.Timesheet.components.TimesheetEntryNodeContainer.generalTimer",
		defaultMessage: "General",
	},
	visitLabel: {
		id: "features.Timesheet.components.RunningEntry.visitLabel",
		defaultMessage: "Visit ({clientName})",
	},
} satisfies Record<string, MessageDescriptor>;
