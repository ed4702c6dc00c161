import type { MessageDescriptor } from "react-intl";

const id = "features.JobForm.views.JobFormEdit";

export const messages = {
	editJobForm: { id: `${id}.editJobForm`, defaultMessage: "Edit job form" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Form can't be saved.",
	},
	lastUpdatedLabel: { id: `${id}.lastUpdatedLabel`, defaultMessage: "Last updated" },
	lastUpdatedBy: { id: `${id}.lastUpdatedBy`, defaultMessage: "{date} by {username}" },
	sentByLabel: { id: `${id}.sentOnLabel`, defaultMessage: "Sent on" },
	sentBy: { id: `${id}.sentBy`, defaultMessage: "{date} by {username}" },
	jobFormSaved: { id: `${id}.jobFormSaved`, defaultMessage: "Job form saved" },
	back: { id: `${id}.back`, defaultMessage: "Back" },
	progressBanner: {
		id: `${id}.progressBanner`,
		defaultMessage: "{answeredQuestionCount}/{requiredQuestionCount} required fields complete",
	},
	jobFormCompleted: { id: `${id}.jobFormCompleted`, defaultMessage: "Job form completed" },
	done: { id: `${id}.done`, defaultMessage: "Done" },
	keepEditing: { id: `${id}.keepEditing`, defaultMessage: "Keep Editing" },
	progressSaved: { id: `${id}.progressSaved`, defaultMessage: "Progress saved to your phone" },
	progressSavedDescription: {
		id: `${id}.progressSavedDescription`,
		defaultMessage:
			"Your changes are stored safely on your phone. To finish saving online, return to this form when you’re connected to the internet.",
	},
	returnLater: { id: `${id}.returnLater`, defaultMessage: "Return Later" },
	imageUploadInProgress: {
		id: `${id}.imageUploadInProgress`,
		defaultMessage: "Image uploads in progress",
	},
	imageUploadInProgressDetail: {
		id: `${id}.imageUploadInProgressDetail`,
		defaultMessage: "Once all uploads are complete you can save this form",
	},
	ok: { id: `${id}.ok`, defaultMessage: "OK" },
	jobFormSavedOffline: {
		id: `${id}.jobFormSavedOffline`,
		defaultMessage: "Saved to your device. When you're back online, it will sync to Brisko.",
	},
	jobFormNotSentToClient: {
		id: `${id}.jobFormNotSentToClient`,
		defaultMessage:
			"Saved to your device. It hasn't been sent to the client. Send it once you're back online.",
	},
	jobFormNotDownloaded: {
		id: `${id}.jobFormNotDownloaded`,
		defaultMessage: "Saved to your device. You can download it once you're back online.",
	},
	jobFormSavingWithUploads: {
		id: `${id}.jobFormSavingWithUploads`,
		defaultMessage: "Saving form. Images will upload in the background.",
	},
	imageUploadFailed: { id: `${id}.imageUploadFailed`, defaultMessage: "Image upload failed" },
	imageUploadFailedDetail: {
		id: `${id}.imageUploadFailedDetail`,
		defaultMessage: "We couldn't upload some images. Remove them or try again before saving.",
	},
	imageUploadFailedRetry: { id: `${id}.imageUploadFailedRetry`, defaultMessage: "Retry Upload" },
	imageUploadFailedRemove: {
		id: `${id}.imageUploadFailedRemove`,
		defaultMessage: "Remove Images",
	},
	imageUploadFailedCancel: { id: `${id}.imageUploadFailedCancel`, defaultMessage: "Cancel" },
} satisfies Record<string, MessageDescriptor>;
