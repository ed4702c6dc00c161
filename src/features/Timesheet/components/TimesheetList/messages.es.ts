const id = "features.Timesheet.components";

export default {
	[`${id}.TimesheetEntryNodeContainer.generalTimer`]: "General",
	[`${id}.EndTimeLabel.overnightTickingTimerEnd`]: "Sigue el {date}",
	[`${id}.EndTimeLabel.overnightStoppedTimerEnd`]: "Termina el {date}",
	[`${id}.StartTimeLabel.overnightTimerStart`]: "Empezó: {date}, {time}",
};
