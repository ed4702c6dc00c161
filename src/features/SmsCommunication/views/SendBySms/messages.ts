import type { MessageDescriptor } from "react-intl";
import type { SmsMessageTemplate } from "@/graphql/enums";

const view = "features.SmsCommunication.views.SendBySms";
const input = `${view}.components.RecipientInput`;

export const messages = {
	sendBySms: { id: `${view}.sendBySms`, defaultMessage: "Text message" },
	sendInvoiceBySms: { id: `${view}.sendInvoiceBySms`, defaultMessage: "Text invoice" },
	sendQuoteBySms: { id: `${view}.sendQuoteBySms`, defaultMessage: "Text quote" },
	sendJobBySms: { id: `${view}.sendJobBySms`, defaultMessage: "Text booking confirmation" },
	sendTextButton: { id: `${view}.sendTextButton`, defaultMessage: "Send Text" },
	messageContent: { id: `${view}.messageContent`, defaultMessage: "Message" },
	messageReqValidation: {
		id: `${view}.messageReqValidation`,
		defaultMessage: "Message can't be blank",
	},
	messageCharLimitValidation: {
		id: `${view}.messageCharLimitValidation`,
		defaultMessage: "Message must be under 1600 characters",
	},
	serverValidationError: {
		id: `${view}.serverValidationError`,
		defaultMessage: "Text message could not be sent. The following errors occurred:",
	},
	invoiceSuccessfullySent: {
		id: `${view}.invoiceSuccessfullySent`,
		defaultMessage: "Invoice sent",
	},
	jobSuccessfullySent: {
		id: `${view}.jobSuccessfullySent`,
		defaultMessage: "Booking confirmation sent",
	},
	quoteSuccessfullySent: { id: `${view}.quoteSuccessfullySent`, defaultMessage: "Quote sent" },
	assessmentConfirmationSuccessfullySent: {
		id: `${view}.assessmentConfirmationSuccessfullySent`,
		defaultMessage: "Sent booking confirmation",
	},
	label: { id: `${input}.label`, defaultMessage: "To:" },
	searchAccessibilityLabel: {
		id: `${input}.searchAccessibilityLabel`,
		defaultMessage: "Search by name or phone number",
	},
	searchAccessibilityHint: {
		id: `${input}.searchAccessibilityHint`,
		defaultMessage: "You can search for clients via name or phone number",
	},
	searchResultsLabel: { id: `${input}.searchResultsLabel`, defaultMessage: "Contacts" },
	searchResultsAccessibilityLabel: {
		id: `${input}.searchResultsAccessibilityLabel`,
		defaultMessage: "Client phone numbers",
	},
	searchResultsAccessibilityHint: {
		id: `${input}.searchResultsAccessibilityHint`,
		defaultMessage: "Selects a client's phone number",
	},
	recipientRequired: {
		id: `${input}.recipientRequired`,
		defaultMessage: "At least one phone number must be provided",
	},
	invalidPhoneNumber: {
		id: `${input}.invalidPhoneNumber`,
		defaultMessage: "{searchTerm} is not a valid phone number. Check the formatting and try again.",
	},
} satisfies Record<string, MessageDescriptor>;

export const screenTitles: Record<SmsMessageTemplate, MessageDescriptor> = {
	QUOTE_SENT: messages.sendQuoteBySms,
	INVOICE_SENT: messages.sendInvoiceBySms,
	JOB_BOOKING_CONFIRMATION: messages.sendJobBySms,
	ASSESSMENT_BOOKED: messages.sendJobBySms,
};

export const sentToasts: Record<SmsMessageTemplate, MessageDescriptor> = {
	QUOTE_SENT: messages.quoteSuccessfullySent,
	INVOICE_SENT: messages.invoiceSuccessfullySent,
	JOB_BOOKING_CONFIRMATION: messages.jobSuccessfullySent,
	ASSESSMENT_BOOKED: messages.assessmentConfirmationSuccessfullySent,
};
