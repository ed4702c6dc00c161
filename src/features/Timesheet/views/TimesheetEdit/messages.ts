import type { MessageDescriptor } from "react-intl";

const id = "features.Timesheet.views.TimesheetEdit";

export const messages = {
	timesheetEdit: { id: `${id}.TimesheetEdit`, defaultMessage: "Edit time entry" },
	entryNotFound: { id: `${id}.entryNotFound`, defaultMessage: "Open the entry from its timesheet" },
} satisfies Record<string, MessageDescriptor>;
