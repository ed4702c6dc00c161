import type { MessageDescriptor } from "react-intl";

const view = "features.EmailCommunication.views.SendByEmail";
const wrapper = `${view}.components.RecipientInputWrapper`;
const input = `${view}.components.EmailRecipientInput`;

export const messages = {
	title: {
		id: `${view}.title`,
		defaultMessage:
			"{emailType, select, BALANCE_ADJUSTMENT_RECEIPT_SENT {Email receipt} INVOICE_SENT {Email invoice} JOB_FORM_SENT {Email job form} QUOTE_SENT {Email quote} ASSESSMENT_BOOKED {Email booking confirmation} other {Email}}",
	},
	defaultFileName: {
		id: `${view}.defaultFileName`,
		defaultMessage:
			"{emailType, select, BALANCE_ADJUSTMENT_RECEIPT_SENT {receipt} INVOICE_SENT {invoice} JOB_FORM_SENT {form} QUOTE_SENT {quote} other {document}}.pdf",
	},
	subjectContent: { id: `${view}.subjectContent`, defaultMessage: "Subject" },
	messageContent: { id: `${view}.messageContent`, defaultMessage: "Message" },
	messageRequired: { id: `${view}.messageRequired`, defaultMessage: "Message can't be blank" },
	attachmentsTitle: { id: `${view}.attachmentsTitle`, defaultMessage: "Attachments" },
	sendCopy: { id: `${view}.sendCopy`, defaultMessage: "Send me a copy" },
	sendEmailButton: { id: `${view}.sendEmailButton`, defaultMessage: "Send Email" },
	toast: {
		id: `${view}.toast`,
		defaultMessage:
			"{emailType, select, BALANCE_ADJUSTMENT_RECEIPT_SENT {Receipt sent} INVOICE_SENT {Invoice sent} JOB_FORM_SENT {Job form sent} QUOTE_SENT {Quote sent} ASSESSMENT_BOOKED {Sent booking confirmation} other {Email sent}}",
	},
	serverValidationError: {
		id: `${view}.serverValidationError`,
		defaultMessage:
			"Email could not be sent. The following {numErrors, plural, =1 {error} other {errors}} occurred:",
	},
	recipientInputLabel: { id: `${wrapper}.recipientInputLabel`, defaultMessage: "To:" },
	ccInputLabel: { id: `${wrapper}.ccInputLabel`, defaultMessage: "CC:" },
	searchResultsHeader: { id: `${wrapper}.searchResultsHeader`, defaultMessage: "Contacts" },
	searchResultsAccessibilityLabel: {
		id: `${wrapper}.searchResultsAccessibilityLabel`,
		defaultMessage: "Client search results",
	},
	searchResultsAccessibilityHint: {
		id: `${wrapper}.searchResultsAccessibilityHint`,
		defaultMessage: "Client search",
	},
	addCcOnly: { id: `${wrapper}.addCcOnly`, defaultMessage: "CC" },
	addCcAndReplyTo: {
		id: `${wrapper}.addCcAndReplyTo`,
		defaultMessage: "CC, From {replyToName} ({replyToEmail})",
	},
	recipientRequired: {
		id: `${input}.recipientRequired`,
		defaultMessage: "At least one email address must be provided",
	},
	invalidEmail: {
		id: `${input}.invalidEmail`,
		defaultMessage: "{searchTerm} is not a valid email address. Check it and try again.",
	},
	searchAccessibilityLabel: {
		id: `${input}.searchAccessibilityLabel`,
		defaultMessage: "Search by name or email address",
	},
	searchAccessibilityHint: {
		id: `${input}.searchAccessibilityHint`,
		defaultMessage: "You can search the client's contacts by name or email address",
	},
	selectReplyTo: {
		id: `${view}.components.EmailReplyToInput.selectReplyTo`,
		defaultMessage: "Replies go to",
	},
} satisfies Record<string, MessageDescriptor>;
