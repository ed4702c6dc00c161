import type { MessageDescriptor } from "react-intl";

const id = "features.JobForm.components.JobFormsCard";

export const messages = {
	jobFormCard: { id: `${id}.jobFormCard`, defaultMessage: "Job forms" },
	completedRequiredQuestions: {
		id: `${id}.completedRequiredQuestions`,
		defaultMessage: "{answeredRequiredFields}/{totalRequiredFields} required fields complete",
	},
	notFilled: { id: `${id}.notFilled`, defaultMessage: "Not filled" },
	unsavedChanges: { id: `${id}.unsavedChanges`, defaultMessage: "Unsynced changes" },
	waitingToSync: { id: `${id}.waitingToSync`, defaultMessage: "Waiting to sync" },
	lastUpdated: { id: `${id}.lastUpdated`, defaultMessage: "Updated {date} {time}" },
	lastUpdatedBy: {
		id: `${id}.lastUpdatedBy`,
		defaultMessage: "Updated {date} {time} by {username}",
	},
} satisfies Record<string, MessageDescriptor>;
