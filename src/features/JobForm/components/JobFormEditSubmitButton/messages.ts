import type { MessageDescriptor } from "react-intl";

const id = "features.JobForm.components.JobFormEditSubmitButton";

export const messages = {
	reviewAndSendLabel: { id: `${id}.reviewAndSendLabel`, defaultMessage: "Save &\u00a0Send" },
	reviewAndDownloadLabel: {
		id: `${id}.reviewAndDownloadLabel`,
		defaultMessage: "Save &\u00a0Download",
	},
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Save" },
	saveProgressButtonLabel: {
		id: `${id}.saveProgressButtonLabel`,
		defaultMessage: "Save Progress",
	},
	markCompleteButtonLabel: {
		id: `${id}.markCompleteButtonLabel`,
		defaultMessage: "Mark Job Form Complete",
	},
	offlineUnsyncedChangesDescription: {
		id: `${id}.offlineCTADescription`,
		defaultMessage: "{CTALabel} to sync any work\nyou saved while offline",
	},
	typedDescription: {
		id: `${id}.typedDescription`,
		defaultMessage: "Kept on this phone until you save",
	},
	onlineUnsyncedChangesDescription: {
		id: `${id}.onlineUnsyncedChangesDescription`,
		defaultMessage: "Changes will sync when you’re back online",
	},
} satisfies Record<string, MessageDescriptor>;
