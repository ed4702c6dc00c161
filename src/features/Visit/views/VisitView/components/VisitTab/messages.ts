import type { MessageDescriptor } from "react-intl";

const tab = "features.Visit.views.VisitView.components.VisitTab";

export const messages = {
	overviewHeading: { id: `${tab}.overviewHeading`, defaultMessage: "Overview" },
	jobNumber: { id: `${tab}.jobNumber`, defaultMessage: "Job #{number}" },
	scheduleDetailsHeading: {
		id: `${tab}.components.ScheduleDetails.scheduleDetailsHeading`,
		defaultMessage: "Schedule",
	},
	fixedPriceChangeMessage: {
		id: `${tab}.fixedPriceChangeMessage`,
		defaultMessage:
			"This is a visit for a job with fixed price billing. Changes to line items must be made to the job.",
	},
	wisetackChangeMessage: {
		id: `${tab}.wisetackChangeMessage`,
		defaultMessage: "Line items can not be edited on Jobs with Wisetack financing",
	},
	oneOffLineItemsWarning: {
		id: `${tab}.oneOffLineItemsWarning`,
		defaultMessage: "Changes will update line items for the entire job",
	},
	recurringVisitBasedWarning: {
		id: `${tab}.recurringVisitBasedWarning`,
		defaultMessage: "Changes will update line items for this visit only",
	},
	invoicedWarning: {
		id: `${tab}.invoicedWarning`,
		defaultMessage: "This visit has been invoiced: add the change to an invoice, too",
	},
	productServiceSectionHeading: {
		id: `${tab}.productServiceSectionHeading`,
		defaultMessage: "Product / Service",
	},
} satisfies Record<string, MessageDescriptor>;
