import type { MessageDescriptor } from "react-intl";

const view = "features.Visit.views.VisitSelect" as const;

export const messages = {
	visitSelectModal: { id: `${view}.VisitSelectModal`, defaultMessage: "Visits to invoice" },
	visitSelectModalHeaderTitle: {
		id: `${view}.VisitSelectModalHeaderTitle`,
		defaultMessage: "{headerTitle} visits to invoice",
	},
	statusToday: { id: `${view}.statusToday`, defaultMessage: "Today" },
	statusCompleted: { id: `${view}.statusCompleted`, defaultMessage: "Completed" },
	statusLate: { id: `${view}.statusLate`, defaultMessage: "Late" },
	statusUpcoming: { id: `${view}.statusUpcoming`, defaultMessage: "Upcoming" },
	statusUnscheduled: { id: `${view}.statusUnscheduled`, defaultMessage: "Unscheduled" },
	statusSubtext: { id: `${view}.statusSubtext`, defaultMessage: " - will be marked complete" },
	noLineItems: { id: `${view}.noLineItems`, defaultMessage: "No line items" },
	unscheduled: { id: `${view}.unscheduled`, defaultMessage: "unscheduled" },
	visitItemAccessibilityLabel: {
		id: `${view}.visitItemAccessibilityLabel`,
		defaultMessage: "visit for {date}: {selected}",
	},
	checkboxSelectedAccessibilityText: {
		id: `${view}.checkboxSelectedAccessibilityText`,
		defaultMessage: "selected",
	},
	checkboxUnselectedAccessibilityText: {
		id: `${view}.checkboxUnselectedAccessibilityText`,
		defaultMessage: "Unselected",
	},
	formSubmitButtonLabel: { id: `${view}.formSubmitButtonLabel`, defaultMessage: "NEXT" },
	formSubmitButtonLabelFromInvoiceCreate: {
		id: `${view}.formSubmitButtonLabelFromInvoiceCreate`,
		defaultMessage: "Create Invoice",
	},
	serverValidationError: {
		id: `${view}.serverValidationError`,
		defaultMessage: "Invoice can't be saved. The following changes need to be made:",
	},
	placeHolderLineItemWithDate: {
		id: `${view}.placeHolderLineItemWithDate`,
		defaultMessage: "Visit on {date}",
	},
	placeHolderLineItemUnscheduled: {
		id: `${view}.placeHolderLineItemUnscheduled`,
		defaultMessage: "Unscheduled visit",
	},
	billedBeforeTitle: {
		id: `${view}.billedBeforeTitle`,
		defaultMessage: "Your first try went through",
	},
	unwantedVisits: {
		id: `${view}.unwantedVisits`,
		defaultMessage: "Its invoice also bills: {visits}.",
	},
	missingVisits: {
		id: `${view}.missingVisits`,
		defaultMessage: "Not on it, and still to be billed: {visits}.",
	},
	nothingToInvoice: {
		id: `${view}.nothingToInvoice`,
		defaultMessage: "Every visit of this job is on an invoice already.",
	},
	noVisits: { id: `${view}.noVisits`, defaultMessage: "This job has no visits yet." },
} satisfies Record<string, MessageDescriptor>;
