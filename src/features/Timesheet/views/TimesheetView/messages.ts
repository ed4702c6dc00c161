import type { MessageDescriptor } from "react-intl";

const id = "features.Timesheet";

export const messages = {
	TimesheetView: { id: `${id}.TimesheetView`, defaultMessage: "Timesheet" },
	calendar: { id: `${id}.TimesheetView.calendar`, defaultMessage: "calendar" },
	trackedTimeHeading: {
		id: `${id}.components.TrackedTime.trackedTimeHeader`,
		defaultMessage: "Tracked time",
	},
	emptyTimeSheetHeaderToday: {
		id: `${id}.components.EmptyTimesheet.emptyTimeSheetHeaderToday`,
		defaultMessage: "No time entries for today",
	},
	emptyTimeSheetHeaderOtherDay: {
		id: `${id}.components.EmptyTimesheet.emptyTimeSheetHeaderOtherDay`,
		defaultMessage: "No time entries for {date}",
	},
	emptyTimeSheetSubtextToday: {
		id: `${id}.components.EmptyTimesheet.emptyTimeSheetSubtextToday`,
		defaultMessage: "You can track your time by clocking in",
	},
	emptyTimeSheetSubtextNonToday: {
		id: `${id}.components.EmptyTimesheet.emptyTimeSheetSubtextNonToday`,
		defaultMessage: "Time entries can only be added for the current day",
	},
	dayNotLoaded: {
		id: `${id}.components.DayNotLoaded.dayNotLoaded`,
		defaultMessage: "This day can't be loaded right now",
	},
	restNotLoaded: {
		id: `${id}.components.DayNotLoaded.restNotLoaded`,
		defaultMessage: "The rest of this day can't be loaded right now",
	},
} satisfies Record<string, MessageDescriptor>;
