import type { MessageDescriptor } from "react-intl";

export const messages = {
	scheduleHeading: { id: "features.Job.scheduleHeading", defaultMessage: "Schedule" },
	unscheduled: {
		id: "features.Job.components.ScheduleDateDetails.unscheduled",
		defaultMessage: "This job hasn’t been scheduled",
	},
	repeating: {
		id: "features.Job.components.ScheduleDateDetails.repeating",
		defaultMessage: "Repeating",
	},
	starts: {
		id: "features.Job.components.ScheduleDateDetails.starts",
		defaultMessage: "Start date",
	},
	arrivalWindow: {
		id: "features.Job.components.ScheduleDateDetails.arrivalWindow",
		defaultMessage: "Arrival window",
	},
	visitsCardA11YLabel: {
		id: "features.Job.components.VisitsCard.visitsCardA11YLabel",
		defaultMessage: "Visits",
	},
	visitsCardTitleLabel: {
		id: "features.Job.components.VisitsCard.visitsCardTitleA11YLabel",
		defaultMessage: "Visits",
	},
	visitsViewAllButtonLabel: {
		id: "features.Job.components.VisitsCard.visitsViewAllButtonLabel",
		defaultMessage: "View All",
	},
} satisfies Record<string, MessageDescriptor>;
