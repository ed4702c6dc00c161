import type { MessageDescriptor } from "react-intl";

const texts = {
	all: { id: "components.VisitStatusChips.statusLabelAll", defaultMessage: "All" },
	today: { id: "components.VisitStatusChips.statusLabelToday", defaultMessage: "Today" },
	late: { id: "components.VisitStatusChips.statusLabelLate", defaultMessage: "Late" },
	completed: {
		id: "components.VisitStatusChips.statusLabelCompleted",
		defaultMessage: "Completed",
	},
	unscheduled: {
		id: "components.VisitStatusChips.statusLabelUnscheduled",
		defaultMessage: "Unscheduled",
	},
	upcoming: { id: "components.VisitStatusChips.statusLabelUpcoming", defaultMessage: "Upcoming" },
	allVisits: {
		id: "components.VisitStatusChips.statusLabelAccessibilityLabelAll",
		defaultMessage: "All visits",
	},
	todaysVisits: {
		id: "components.VisitStatusChips.statusLabelAccessibilityLabelToday",
		defaultMessage: "Today's visits",
	},
	lateVisits: {
		id: "components.VisitStatusChips.statusLabelAccessibilityLabelLate",
		defaultMessage: "Late visits",
	},
	completedVisits: {
		id: "components.VisitStatusChips.statusLabelAccessibilityLabelCompleted",
		defaultMessage: "Completed visits",
	},
	unscheduledVisits: {
		id: "components.VisitStatusChips.statusLabelAccessibilityLabelUnscheduled",
		defaultMessage: "Unscheduled visits",
	},
	upcomingVisits: {
		id: "components.VisitStatusChips.statusLabelAccessibilityLabelUpcoming",
		defaultMessage: "Upcoming visits",
	},
};

/** The chips' texts by status. An active visit counts as one of today's. */
export const labels: Record<string, MessageDescriptor> = {
	ALL: texts.all,
	TODAY: texts.today,
	ACTIVE: texts.today,
	LATE: texts.late,
	COMPLETED: texts.completed,
	UNSCHEDULED: texts.unscheduled,
	UPCOMING: texts.upcoming,
};

/** For screen readers. */
export const names: Record<string, MessageDescriptor> = {
	ALL: texts.allVisits,
	TODAY: texts.todaysVisits,
	ACTIVE: texts.todaysVisits,
	LATE: texts.lateVisits,
	COMPLETED: texts.completedVisits,
	UNSCHEDULED: texts.unscheduledVisits,
	UPCOMING: texts.upcomingVisits,
};
