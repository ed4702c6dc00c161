import type { MessageDescriptor } from "react-intl";

const sheet = "features.Visit.views.VisitView.components.VisitActionsBottomSheet";

/** The keys are the service's names of the choices. The text after "&" must stay on the same line. */
export const messages = {
	CLOSE_JOB: { id: `${sheet}.closeJob`, defaultMessage: "Close Job" },
	LEAVE_JOB_OPEN: { id: `${sheet}.leaveJobOpen`, defaultMessage: "Leave Job Open" },
	CLOSE_JOB_INVOICE_NOW: {
		id: `${sheet}.closeJobInvoiceNow`,
		defaultMessage: "Close Job &\u00a0Invoice Now",
	},
	CLOSE_JOB_INVOICE_LATER: {
		id: `${sheet}.closeJobInvoiceLater`,
		defaultMessage: "Close Job &\u00a0Invoice Later",
	},
	INVOICE_NOW: { id: `${sheet}.invoiceNow`, defaultMessage: "Invoice Now" },
	INVOICE_LATER: { id: `${sheet}.invoiceLater`, defaultMessage: "Invoice Later" },
	invoiceFollows: { id: `${sheet}.invoiceFollows`, defaultMessage: "The invoice is being made." },
	leftTitle: { id: `${sheet}.leftTitle`, defaultMessage: "“{choice}” isn't done yet." },
	leftWithOpenVisits: {
		id: `${sheet}.leftWithOpenVisits`,
		defaultMessage: "“{choice}” isn't done yet: this job has visits that aren't complete.",
	},
	goOn: { id: `${sheet}.goOn`, defaultMessage: "Decide" },
	leftHeading: {
		id: `${sheet}.leftHeading`,
		defaultMessage: "The visit is complete. And the job?",
	},
	completeVisitAnd: {
		id: `${sheet}.completeVisitAnd`,
		defaultMessage: "Complete visit and...",
	},
	completeFinalVisitAnd: {
		id: `${sheet}.completeFinalVisitAnd`,
		defaultMessage: "Complete final visit and...",
	},
} satisfies Record<string, MessageDescriptor>;
