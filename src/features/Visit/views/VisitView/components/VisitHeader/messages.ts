import type { MessageDescriptor } from "react-intl";

const view = "features.Visit.views.VisitView.components";

export const messages = {
	visitHeaderTitle: {
		id: `${view}.VisitHeader.visitHeaderTitle`,
		defaultMessage: "Visit for {name}",
	},
	schedule: { id: `${view}.VisitHeaderSchedule.schedule`, defaultMessage: "Schedule" },
	unscheduled: {
		id: `${view}.VisitHeaderSchedule.unscheduled`,
		defaultMessage: "This visit hasn't been scheduled",
	},
	arrivalWindowText: {
		id: `${view}.VisitHeaderSchedule.components.ArrivalWindowTimeRange.arrivalWindowText`,
		defaultMessage: "Arriving between {startAt} – {endAt}",
	},
	timeTrackedOnVisit: {
		id: `${view}.VisitHeaderTimeTracking.timeTrackedOnVisit`,
		defaultMessage: "Time on visit",
	},
	invoicingTipCardTitle: {
		id: `${view}.VisitHeader.components.InvoicingTipCard.invoicingTipCardTitle`,
		defaultMessage: "Invoicing made simple",
	},
	invoicingTipCardText: {
		id: `${view}.VisitHeader.components.InvoicingTipCard.invoicingTipCardText`,
		defaultMessage: "Complete visits to start creating an invoice for your client",
	},
} satisfies Record<string, MessageDescriptor>;
