import type { MessageDescriptor } from "react-intl";

const id = "modules.OfflineWrites";

export const messages = {
	title: {
		id: `${id}.title`,
		defaultMessage:
			"{count, plural, one {One entry was not saved} other {# entries were not saved}}",
	},
	/** "Clock In, 8:02 AM": a write may be refused hours later, so the alert names its time. */
	whatAndWhen: { id: `${id}.whatAndWhen`, defaultMessage: "{what}, {when}" },
	overlappingTimer: {
		id: `${id}.overlappingTimer`,
		defaultMessage: "Check today's timesheet for entries that start after this time.",
	},
	hoursMissing: {
		id: `${id}.hoursMissing`,
		defaultMessage: "{hours} isn't on your timesheet",
	},
	addIfWorked: {
		id: `${id}.addIfWorked`,
		defaultMessage: "Your clock was changed elsewhere. Add this time if you worked then.",
	},
	officeCanAdd: {
		id: `${id}.officeCanAdd`,
		defaultMessage:
			"Your clock was changed elsewhere. If you worked then, ask the office to add this time.",
	},
	add: { id: `${id}.add`, defaultMessage: "Add" },
	errorOverlappingTimerTitle: {
		id: "features.Visit.views.VisitView.components.VisitTimer.errorOverlappingTimerTitle",
		defaultMessage: "Timer cannot be started",
	},
	errorStartingTitle: {
		id: "features.Visit.views.VisitView.components.VisitTimer.errorStartingTitle",
		defaultMessage: "There was an error starting your timer",
	},
	errorStoppingTitle: {
		id: "features.Visit.views.VisitView.components.VisitTimer.errorStoppingTitle",
		defaultMessage: "There was an error stopping your timer",
	},
	unknownReason: {
		id: `${id}.unknownReason`,
		defaultMessage: "Brisko did not accept it. Check it and enter it again if it is missing.",
	},
	recordGone: {
		id: `${id}.recordGone`,
		defaultMessage:
			"You no longer have access to what it was written on, or it has been deleted. Add a note somewhere else: there you can take this one over, with its files.",
	},
	fileMissing: {
		id: `${id}.fileMissing`,
		defaultMessage:
			"One of its files could not be uploaded. Press “Add Note” there: the note is in the form, and can be saved again.",
	},
	sentFirst: {
		id: `${id}.sentFirst`,
		defaultMessage: "This hasn't reached Brisko yet, and is sent first:\n{list}",
	},
	staysHere: {
		id: `${id}.staysHere`,
		defaultMessage:
			"This hasn't reached Brisko. It waits on this phone until you sign in here again:\n{list}",
	},
	clockRunsOn: { id: `${id}.clockRunsOn`, defaultMessage: "Your clock runs on until then." },
	andMore: { id: `${id}.andMore`, defaultMessage: "and {count} more" },
	sending: { id: `${id}.sending`, defaultMessage: "Sending what waits on this phone…" },
	stay: { id: `${id}.stay`, defaultMessage: "Cancel" },
	sendAgainTitle: { id: `${id}.sendAgainTitle`, defaultMessage: "Save this again?" },
	removedSince: {
		id: `${id}.removedSince`,
		defaultMessage:
			"The connection broke while this was being saved, and Brisko doesn't have it. Somebody may have removed it since.",
	},
	reopenedSince: {
		id: `${id}.reopenedSince`,
		defaultMessage:
			"The connection broke while this was being saved, and the visit is open. Somebody may have reopened it since.",
	},
	reopenTitle: { id: `${id}.reopenTitle`, defaultMessage: "Reopen this visit?" },
	billedSince: {
		id: `${id}.billedSince`,
		defaultMessage: "It has been invoiced since you reopened it without a connection.",
	},
	sendAgain: { id: `${id}.sendAgain`, defaultMessage: "Save Again" },
	leaveIt: { id: `${id}.leaveIt`, defaultMessage: "Leave It" },
	Note: { id: `${id}.Note`, defaultMessage: "Note" },
	ClockIn: { id: `${id}.ClockIn`, defaultMessage: "Clock In" },
	ClockOut: { id: `${id}.ClockOut`, defaultMessage: "Clock Out" },
	StartVisit: { id: `${id}.StartVisit`, defaultMessage: "Start Timer" },
	StopVisit: { id: `${id}.StopVisit`, defaultMessage: "Stop Timer" },
	VisitComplete: { id: `${id}.VisitComplete`, defaultMessage: "Complete Visit" },
	hours: { id: `${id}.hours`, defaultMessage: "Hours" },
	VisitUncomplete: { id: `${id}.VisitUncomplete`, defaultMessage: "Reopen Visit" },
} satisfies Record<string, MessageDescriptor>;
