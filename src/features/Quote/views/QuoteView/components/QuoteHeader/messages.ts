import type { MessageDescriptor } from "react-intl";

const header = "features.Quote.views.QuoteView.components.QuoteHeader";
const dates = `${header}.components.QuoteSubHeader` as const;
const actions = `${header}.components.QuoteActions` as const;

export const messages = {
	quoteTitle: { id: `${header}.quoteTitle`, defaultMessage: "Quote #{quoteNumber} for {name}" },
	quoteTitleWithAmount: {
		id: `${header}.quoteTitleWithAmount`,
		defaultMessage: "Quote #{quoteNumber} for {name} for {amount}",
	},
	defaultClientName: { id: `${header}.defaultClientName`, defaultMessage: "Unknown Client" },
} satisfies Record<string, MessageDescriptor>;

export const dateMessages = {
	createdAt: { id: `${dates}.createdAt`, defaultMessage: "Created" },
	sentAt: { id: `${dates}.sentAt`, defaultMessage: "Sent" },
	viewedAt: { id: `${dates}.viewedAt`, defaultMessage: "Viewed" },
	changesRequestedAt: { id: `${dates}.changesRequestedAt`, defaultMessage: "Changes Requested" },
	approvedAt: { id: `${dates}.approvedAt`, defaultMessage: "Approved" },
	convertedAt: { id: `${dates}.convertedAt`, defaultMessage: "Converted" },
	archivedAt: { id: `${dates}.archivedAt`, defaultMessage: "Archived" },
	transitionedToDefault: { id: `${dates}.transitionedToDefault`, defaultMessage: "Not Yet" },
} satisfies Record<string, MessageDescriptor>;

/** The label of each action, then the texts of some actions. */
export const actionMessages = {
	scheduleJob: { id: `${actions}.scheduleJobLabel`, defaultMessage: "Schedule Job" },
	approveAndScheduleJob: {
		id: `${actions}.approveAndScheduleLabel`,
		defaultMessage: "Approve &\u00a0Schedule",
	},
	approveAndInvoice: {
		id: `${actions}.approveAndInvoiceLabel`,
		defaultMessage: "Approve &\u00a0Invoice",
	},
	reviewAndSend: { id: `${actions}.reviewAndSendLabel`, defaultMessage: "Send" },
	resend: { id: `${actions}.resendLabel`, defaultMessage: "Resend" },
	collectSignature: { id: `${actions}.collectSignatureLabel`, defaultMessage: "Collect Signature" },
	collectDeposit: { id: `${actions}.collectDepositLabel`, defaultMessage: "Collect Deposit" },
	approve: { id: `${actions}.approveLabel`, defaultMessage: "Approve" },
	generateInvoice: { id: `${actions}.generateInvoiceLabel`, defaultMessage: "Generate Invoice" },
	archive: { id: `${actions}.archiveLabel`, defaultMessage: "Archive" },
	delete: { id: `${actions}.deleteLabel`, defaultMessage: "Delete" },
	deleteConfirmationTitle: {
		id: `${actions}.deleteConfirmationTitleLabel`,
		defaultMessage: "Delete Quote?",
	},
	deleteConfirmationDescription: {
		id: `${actions}.deleteConfirmationDescriptionLabel`,
		defaultMessage: "This quote will be permanently deleted",
	},
	depositIsKept: {
		id: `${actions}.depositIsKept`,
		defaultMessage: "The deposit paid on it isn't given back, and an invoice may not deduct it",
	},
	deletedToast: { id: `${actions}.deletedToast`, defaultMessage: "Quote deleted" },
} satisfies Record<string, MessageDescriptor>;
