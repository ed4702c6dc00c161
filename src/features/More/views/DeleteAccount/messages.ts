import type { MessageDescriptor } from "react-intl";

const id = "features.More.views.DeleteAccount";

export const messages = {
	deleteAccount: { id: `${id}.deleteAccount`, defaultMessage: "Close account" },
	errorDeleteAccountMessage: {
		id: `${id}.errorDeleteAccountMessage`,
		defaultMessage: "Your request couldn't be sent. Please try again.",
	},
	loseAccessWarningHeader: {
		id: `${id}.loseAccessWarningHeader`,
		defaultMessage: "Everybody in your business loses access",
	},
	loseAccessWarningBody: {
		id: `${id}.loseAccessWarningBody`,
		defaultMessage:
			"Your account closes at the end of the period that you have paid for. Until then everything works as usual. From then on nobody on your team can sign in, and your clients can no longer open their quotes and invoices or pay online.",
	},
	informationRemovalWarningHeader: {
		id: `${id}.informationRemovalWarningHeader`,
		defaultMessage: "Your information is deleted",
	},
	informationRemovalWarningBody: {
		id: `${id}.informationRemovalWarningBody`,
		defaultMessage:
			"Once the account is closed, your clients, quotes, jobs, invoices, hours, notes and photos are deleted. They can't be brought back.",
	},
	informationRemovalBackupReminderBody: {
		id: `${id}.informationRemovalBackupReminderBody`,
		defaultMessage: "Before that day, export what you need for your taxes and your records.",
	},
	typeDeletePrompt: {
		id: `${id}.typeDeletePrompt`,
		defaultMessage: "Type CLOSE to confirm",
	},
	deleteAccountButton: { id: `${id}.deleteAccountButton`, defaultMessage: "Close account" },
	deletionBlockedHeader: {
		id: `${id}.deletionBlockedHeader`,
		defaultMessage: "Only the owner of the account can close it",
	},
	postAccountDeletionHeader: {
		id: `${id}.postAccountDeletionHeader`,
		defaultMessage: "We have your request to close this account",
	},
	postAccountDeletionModalPrimaryMessage: {
		id: `${id}.postAccountDeletionModalPrimaryMessage`,
		defaultMessage:
			"You can go on working until the account closes. After that nobody in your business can sign in, and its information is deleted.",
	},
	postAccountDeletionModalSecondaryMessage: {
		id: `${id}.postAccountDeletionModalSecondaryMessage`,
		defaultMessage: "Have you changed your mind? Call us at ",
	},
	postAccountDeletionModalExpiryMessage: {
		id: `${id}.postAccountDeletionModalExpiryMessage`,
		defaultMessage: "Your account closes on {nextBillingDate}.",
	},
	faqPrefix: { id: `${id}.faqPrefix`, defaultMessage: "Read more about " },
	faqLink: { id: `${id}.faqLink`, defaultMessage: "closing an account" },
	faqPostfix: { id: `${id}.faqPostfix`, defaultMessage: "." },
} satisfies Record<string, MessageDescriptor>;
