import type { MessageDescriptor } from "react-intl";

const id = "features.Client.views.ClientView";
const sheet = `${id}.components.ClientActionsBottomSheet`;

export const messages = {
	billingIndicator: { id: `${id}.billingIndicator`, defaultMessage: "Billing" },
	clientTabTitle: { id: `${id}.clientTabTitle`, defaultMessage: "Client" },
	workTabTitle: { id: `${id}.workTabTitle`, defaultMessage: "Work" },
	createButton: { id: `${id}.createButton`, defaultMessage: "Create" },
	request: { id: `${sheet}.newRequest`, defaultMessage: "New Request" },
	quote: { id: `${sheet}.newQuote`, defaultMessage: "New Quote" },
	job: { id: `${sheet}.newJob`, defaultMessage: "New Job" },
	invoice: { id: `${sheet}.newInvoice`, defaultMessage: "New Invoice" },
	notesTabTitle: { id: `${id}.notesTabTitle`, defaultMessage: "Notes" },
	filesTabTitle: { id: `${id}.filesTabTitle`, defaultMessage: "Files" },
	basicInfoCardA11YLabel: {
		id: `${id}.basicInfoCardA11YLabel`,
		defaultMessage: "Client info card",
	},
	editButton: { id: `${id}.editButton`, defaultMessage: "Edit" },
	propertyCardTitle: {
		id: `${id}.propertyCardTitle`,
		defaultMessage: "{propertyCount, plural, one {Property} other {Properties}}",
	},
	propertyCardA11YLabel: { id: `${id}.propertyCardA11YLabel`, defaultMessage: "Property card" },
	taxRate: { id: `${id}.taxRateLabel`, defaultMessage: "Tax rate" },
	billingAddress: { id: `${id}.billingAddress`, defaultMessage: "Billing address" },
	billingAddressCardA11YLabel: {
		id: `${id}.billingAddressCardA11YLabel`,
		defaultMessage: "Billing address card",
	},
	viewAll: { id: `${id}.viewAllLabel`, defaultMessage: "View All" },
	clientHeaderComponentA11YLabel: {
		id: `${id}.clientHeaderComponentA11YLabel`,
		defaultMessage: "Client Header Component",
	},
	loadingA11yLabel: { id: `${id}.loadingA11yLabel`, defaultMessage: "Loading" },
	balanceLabel: { id: `${id}.balanceLabel`, defaultMessage: "Client balance" },
	noNotes: {
		id: `${id}.components.ClientNoteList.noNotes`,
		defaultMessage: "{clientTitle} has no notes",
	},
	leadAttributeTitle: {
		id: `${id}.components.ClientLeadSource.ClientLeadSource.leadAttributeTitle`,
		defaultMessage: "Lead source",
	},
	referredByTitle: {
		id: `${id}.components.ClientLeadSource.ClientLeadSource.referredByTitle`,
		defaultMessage: "Referred by",
	},
} satisfies Record<string, MessageDescriptor>;
