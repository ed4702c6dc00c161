import type { MessageDescriptor } from "react-intl";

const id = "features.Timesheet.components";

export const messages = {
	generalTimer: {
		id: `${id}.TimesheetEntryNodeContainer.generalTimer`,
		defaultMessage: "General",
	},
	overnightTickingTimerEnd: {
		id: `${id}.EndTimeLabel.overnightTickingTimerEnd`,
		defaultMessage: "Continues on {date}",
	},
	overnightStoppedTimerEnd: {
		id: `${id}.EndTimeLabel.overnightStoppedTimerEnd`,
		defaultMessage: "Ends on {date}",
	},
	overnightTimerStart: {
		id: `${id}.StartTimeLabel.overnightTimerStart`,
		defaultMessage: "Started on {date} at {time}",
	},
} satisfies Record<string, MessageDescriptor>;
