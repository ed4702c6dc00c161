const id = "modules.TodaysAppointments";
const card = `${id}.components.AppointmentCard` as const;
const groups = `${id}.components.QuickNavigation` as const;
const row = `${id}.components.EmployeeSchedule` as const;

export const messages = {
	todaysAppointments: {
		id: `${id}.todaysAppointments`,
		defaultMessage: "Today's appointments",
	},
	updateError: {
		id: `${id}.updateError`,
		defaultMessage: "Could not update content. Refresh to try again.",
	},
	noAppointments: { id: `${id}.noAppointments`, defaultMessage: "No appointments today" },
	employeeAppointmentListAccessibilityLabel: {
		id: `${row}.employeeAppointmentListAccessibilityLabel`,
		defaultMessage: "Employee Appointment List",
	},
	unassigned: { id: `${row}.unassigned`, defaultMessage: "Unassigned" },
	timerRunning: { id: `${card}.timerRunning`, defaultMessage: "Timer Running" },
	timerNotRunning: { id: `${card}.timerNotRunning`, defaultMessage: "Timer Not Running" },
};

/** The headings of the groups. */
export const groupMessages = {
	complete: { id: `${groups}.completed`, defaultMessage: "Completed" },
	active: { id: `${groups}.active`, defaultMessage: "Active" },
	pending: { id: `${groups}.toGo`, defaultMessage: "To Go" },
};

/** The cards' texts, by status or by the type of an empty card. */
export const cardMessages = {
	statusComplete: { id: `${card}.statusComplete`, defaultMessage: "Completed" },
	statusActiveLate: { id: `${card}.statusActiveLate`, defaultMessage: "Late" },
	statusPendingLate: { id: `${card}.statusPendingLate`, defaultMessage: "Late" },
	statusActive: { id: `${card}.statusActive`, defaultMessage: "Active" },
	statusPending: { id: `${card}.statusPending`, defaultMessage: "To Go" },
	lateAppointment: { id: `${card}.lateAppointment`, defaultMessage: "Over scheduled time" },
	allDay: { id: `${card}.allDay`, defaultMessage: "Any time" },
	emptyComplete: {
		id: `${card}.emptyComplete`,
		defaultMessage: "No appointments completed yet",
	},
	dayNotStarted: {
		id: `${card}.dayNotStarted`,
		defaultMessage: "Today's appointments haven't started yet",
	},
	emptyActive: { id: `${card}.emptyActive`, defaultMessage: "No active appointments" },
	dayIsCompleted: {
		id: `${card}.dayIsCompleted`,
		defaultMessage: "All appointments completed 🎉",
	},
	emptyPending: { id: `${card}.emptyPending`, defaultMessage: "No future appointments" },
};
