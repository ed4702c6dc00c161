import type { MessageDescriptor } from "react-intl";

const id = "features.Job.views.JobCreate" as const;

export const messages = {
	jobCreate: { id: `${id}.jobCreate`, defaultMessage: "New job" },
	save: { id: `${id}.save`, defaultMessage: "Save" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Job can't be saved. The following changes need to be made:",
	},
	createUnscheduledJobPromptTitle: {
		id: `${id}.createUnscheduledJobPromptTitle`,
		defaultMessage: "Create unscheduled job?",
	},
	createUnscheduledJobPromptDescriptionMapVariant: {
		id: `${id}.createUnscheduledJobPromptDescriptionMapVariant`,
		defaultMessage: "Unscheduled jobs are only visible on the map view",
	},
	createUnscheduledJobPromptDescription: {
		id: `${id}.createUnscheduledJobPromptDescription`,
		defaultMessage: "Jobs without visits are not visible in your schedule",
	},
	createUnscheduledJobPromptConfirm: {
		id: `${id}.createUnscheduledJobPromptConfirm`,
		defaultMessage: "Confirm",
	},
	createUnscheduledJobPromptCancel: {
		id: `${id}.createUnscheduledJobPromptCancel`,
		defaultMessage: "Cancel",
	},
	removePaymentSchedulePromptTitle: {
		id: `${id}.removePaymentSchedulePromptTitle`,
		defaultMessage: "Remove Payment Schedule?",
	},
	removePaymentSchedulePromptDescription: {
		id: `${id}.removePaymentSchedulePromptDescription`,
		defaultMessage:
			"Recurring jobs can't include a payment schedule from the quote. To make this job recurring, remove the payment schedule",
	},
	removePaymentSchedulePromptConfirm: {
		id: `${id}.removePaymentSchedulePromptConfirm`,
		defaultMessage: "Remove Payment Schedule",
	},
	removePaymentSchedulePromptCancel: {
		id: `${id}.removePaymentSchedulePromptCancel`,
		defaultMessage: "Cancel",
	},
	clientAndPropertyTitle: { id: `${id}.clientAndPropertyTitle`, defaultMessage: "Service for" },
	inlineClientTitle: { id: `${id}.inlineClientTitle`, defaultMessage: "Client info" },
	depositInvoiceGeneratedToast: {
		id: `${id}.depositInvoiceGeneratedToast`,
		defaultMessage:
			"Quote converted! Invoice #{invoiceNumber} automatically created for the deposit",
	},
	visitsMissingTitle: { id: `${id}.visitsMissingTitle`, defaultMessage: "Visits are missing" },
	visitsMissingDescription: {
		id: `${id}.visitsMissingDescription`,
		defaultMessage: "The job is saved, but its visits aren't in your schedule yet.",
	},
	openJob: { id: `${id}.openJob`, defaultMessage: "Open job" },
	savedBeforeTitle: {
		id: `${id}.savedBeforeTitle`,
		defaultMessage: "This job was saved already",
	},
	savedBeforeDescription: {
		id: `${id}.savedBeforeDescription`,
		defaultMessage:
			"It has what you had entered the first time you saved. Please check it, and add your last changes there.",
	},
	savedBeforeVisits: {
		id: `${id}.savedBeforeVisits`,
		defaultMessage:
			"It also has visits as you had planned them the first time. Please check them there.",
	},
} satisfies Record<string, MessageDescriptor>;
