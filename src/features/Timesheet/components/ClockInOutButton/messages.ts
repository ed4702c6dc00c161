const id = "features.Timesheet.components.ClockInOutButton";

export const messages = {
	clockedOutButton: { id: `${id}.clockedOutButton`, defaultMessage: "Clock Out" },
	clockedInButton: { id: `${id}.clockedInButton`, defaultMessage: "Clock In" },
	runningTimerDialogueHeader: {
		id: `${id}.runningTimerDialogueHeader`,
		defaultMessage: "Continue?",
	},
	runningTimerDialogueClockOut: {
		id: `${id}.runningTimerDialogueClockOut`,
		defaultMessage: "Clocking out will stop the running visit timer",
	},
	runningTimerDialogueCancelButton: {
		id: `${id}.runningTimerDialogueCancelButton`,
		defaultMessage: "Cancel",
	},
	runningTimerDialogueClockOutButton: {
		id: `${id}.runningTimerDialogueClockOutButton`,
		defaultMessage: "Clock Out",
	},
};
