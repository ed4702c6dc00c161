import type { MessageDescriptor } from "react-intl";

const view = "features.Quote.views.QuoteView";
const tab = `${view}.components.QuoteTab` as const;
const deposit = `${view}.components.DepositCard` as const;
const changes = `${view}.components.RequestedChangesCard` as const;

const resend = `${tab}.components.ResendOverlay.quotes.quoteView.quoteTab.resendOverlay` as const;

export const messages = {
	overviewTitle: { id: `${tab}.overviewTitle`, defaultMessage: "Overview" },
	additionalDetailsTitle: {
		id: `${view}.additionalDetailsTitle`,
		defaultMessage: "Additional details",
	},
	totalLabel: { id: `${tab}.totalLabel`, defaultMessage: "Total" },
	addToQuote: { id: `${tab}.addToQuote`, defaultMessage: "Add to Quote" },
	productServiceSectionTitle: {
		id: `${tab}.productServiceSectionTitle`,
		defaultMessage: "Product / Service",
	},
	choiceSetsExistBannerHeader: {
		id: `${tab}.choiceSetsExistBannerHeader`,
		defaultMessage: "Can't edit here",
	},
	choiceSetsExistBannerMessage: {
		id: `${tab}.choiceSetsExistBannerMessage`,
		defaultMessage: "This quote has choice sets. Use desktop to make changes to line items.",
	},
	requiredDeposit: { id: `${deposit}.requiredDeposit`, defaultMessage: "Required deposit" },
	outstandingDeposit: {
		id: `${deposit}.outstandingDeposit`,
		defaultMessage: "Outstanding deposit",
	},
	refundLabel: { id: `${deposit}.refundLabel`, defaultMessage: "Refund" },
	requestedChanges: { id: `${changes}.cardTitle`, defaultMessage: "Requested changes" },
	requestedChangeDate: {
		id: `${changes}.requestedChangeDate`,
		defaultMessage: "Received {date}",
	},
	scheduleNotUpdated: {
		id: `${tab}.scheduleNotUpdated`,
		defaultMessage: "The payment schedule couldn't be updated to the new total",
	},
	resendHeader: {
		id: `${resend}.header`,
		defaultMessage:
			"See what your clients see. Approve your quote and see how easy it is to move work forward!",
	},
	collectSignatureApproveText: {
		id: `${resend}.collectSignatureApproveText`,
		defaultMessage: "Collect signatures & approved quotes",
	},
	scheduleJobsFromQuoteText: {
		id: `${resend}.scheduleJobsFromQuoteText`,
		defaultMessage: "Schedule jobs from the quote",
	},
	sendSampleQuote: { id: `${resend}.sendButton`, defaultMessage: "Send Sample Quote" },
} satisfies Record<string, MessageDescriptor>;
