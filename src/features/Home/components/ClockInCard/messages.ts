const id = "features.Home.components.ClockInCard.home.clockInCard";

export const messages = {
	todaysTotal: { id: `${id}.todaysTotal`, defaultMessage: "Today's total" },
	letsGetStarted: { id: `${id}.letsGetStarted`, defaultMessage: "Let's get started" },
	clockOutForDay: { id: `${id}.clockOutForDay`, defaultMessage: "Clock Out for the Day" },
	generalLabel: { id: `${id}.generalLabel`, defaultMessage: "General" },
	viewFirstVisit: { id: `${id}.viewFirstVisit`, defaultMessage: "View First Visit" },
	viewNextVisit: { id: `${id}.viewNextVisit`, defaultMessage: "View Next Visit" },
	visitLabel: { id: `${id}.visitLabel`, defaultMessage: "Visit ({clientName})" },
	unnamedVisitLabel: { id: `${id}.unnamedVisitLabel`, defaultMessage: "Visit" },
	pauseTime: { id: `${id}.pauseTime`, defaultMessage: "Pause Time" },
	/** For screen readers only. */
	isClockedIn: { id: `${id}.isClockedIn`, defaultMessage: "Clocked in" },
	isClockedOut: { id: `${id}.isClockedOut`, defaultMessage: "Clocked out" },
	completeVisit: { id: `${id}.completeVisit`, defaultMessage: "Complete Visit" },
};
