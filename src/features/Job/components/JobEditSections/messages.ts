import type { MessageDescriptor } from "react-intl";

export const saveButtonMessages = {
	detailSaveButtonLabel: {
		id: "features.Job.views.JobEdit.detailSaveButtonLabel",
		defaultMessage: "Save Details",
	},
	instructionsSaveButtonLabel: {
		id: "features.Job.views.JobEdit.instructionsSaveButtonLabel",
		defaultMessage: "Save Instructions",
	},
} satisfies Record<string, MessageDescriptor>;

export const detailsMessages = {
	jobTitlePlaceholder: {
		id: "features.Job.views.JobEdit.components.JobDetailsEdit.jobTitlePlaceholder",
		defaultMessage: "Job title",
	},
	jobNumberPlaceholder: {
		id: "features.Job.views.JobEdit.components.JobDetailsEdit.jobNumberPlaceholder",
		defaultMessage: "Job number",
	},
	jobNumberValidation: {
		id: "features.Job.views.JobEdit.components.JobDetailsEdit.jobNumberValidation",
		defaultMessage: "A job number is required",
	},
	allowAutomatedReviewsTitle: {
		id: "features.Job.views.JobEdit.components.JobDetailsEdit.allowAutomatedReviewsTitle",
		defaultMessage: "Ask for a review",
	},
	allowReviewRequestDescription: {
		id: "features.Job.views.JobEdit.components.JobDetailsEdit.allowReviewRequestDescription",
		defaultMessage: "Control if the client is asked for reviews",
	},
} satisfies Record<string, MessageDescriptor>;

export const instructionsMessages = {
	jobInstructionsPlaceholder: {
		id: "features.Job.views.JobEdit.components.JobInstructionsEdit.jobInstructionsPlaceholder",
		defaultMessage: "Instructions",
	},
	jobInstructionsWarning: {
		id: "features.Job.views.JobEdit.components.JobInstructionsEdit.jobInstructionsWarning",
		defaultMessage: "Changes will override instructions on incomplete visits",
	},
} satisfies Record<string, MessageDescriptor>;
