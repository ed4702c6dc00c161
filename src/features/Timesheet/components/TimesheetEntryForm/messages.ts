import type { MessageDescriptor } from "react-intl";

const form = "features.Timesheet.components.TimesheetEntryForm";
const schedule = `${form}.components.TimesheetEntrySchedule`;
const duration = `${form}.components.TimesheetEntryDuration`;
const submit = `${form}.components.TimeSheetEntryFormSubmit`;

export const messages = {
	note: { id: `${form}.note`, defaultMessage: "Note" },
	saveButtonLabel: { id: `${form}.saveButtonLabel`, defaultMessage: "Save Time Entry" },
	serverValidationError: {
		id: `${form}.serverValidationError`,
		defaultMessage: "Timesheet entry cannot be saved. The following changes need to be made:",
	},
	startTime: { id: `${schedule}.startTime`, defaultMessage: "Start time" },
	endTime: { id: `${schedule}.endTime`, defaultMessage: "End time" },
	duration: { id: `${duration}.duration`, defaultMessage: "Duration" },
	durationInHours: { id: `${duration}.durationInHours`, defaultMessage: "Duration, hours" },
	durationInMinutes: { id: `${duration}.durationInMinutes`, defaultMessage: "Duration, minutes" },
	durationHours: { id: `${duration}.durationHours`, defaultMessage: "hr" },
	durationMinutes: { id: `${duration}.durationMinutes`, defaultMessage: "min" },
	maxHourValidationError: {
		id: `${duration}.maxHourValidationError`,
		defaultMessage: "Max {maxHours}hr",
	},
	minHourValidationError: {
		id: `${duration}.minHourValidationError`,
		defaultMessage: "Min {minimumHours}hr",
	},
	maxMinutesValidationError: {
		id: `${duration}.maxMinutesValidationError`,
		defaultMessage: "Max {maxMinutes}min",
	},
	minMinutesValidationError: {
		id: `${duration}.minMinutesValidationError`,
		defaultMessage: "Min {minimumMinutes}min",
	},
	delete: { id: `${submit}.delete`, defaultMessage: "Delete" },
	cancel: { id: `${submit}.cancel`, defaultMessage: "Cancel" },
	deleteTimeSheetEntryAlertTitle: {
		id: `${submit}.deleteTimeSheetEntryAlertTitle`,
		defaultMessage: "Delete time entry",
	},
	deleteTimeSheetEntryAlertText: {
		id: `${submit}.deleteTimeSheetEntryAlertText`,
		defaultMessage: "Deleting this time entry will permanently remove it from the timesheet",
	},
} satisfies Record<string, MessageDescriptor>;
