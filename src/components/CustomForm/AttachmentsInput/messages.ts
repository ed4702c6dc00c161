import type { MessageDescriptor } from "react-intl";

const id = "components.CustomForm.components.AttachmentsInput";

export const messages = {
	cancelFileUploadTitle: { id: `${id}.cancelFileUpload`, defaultMessage: "Stop file upload?" },
	cancelFileUploadDetail: {
		id: `${id}.cancelFileUploadDetail`,
		defaultMessage: "This will remove the uploading file",
	},
	cancelFileUploadCancel: { id: `${id}.cancelFileUploadCancel`, defaultMessage: "Cancel" },
	cancelFileUploadStop: { id: `${id}.cancelFileUploadStop`, defaultMessage: "Stop" },
	failedFileUploadTitle: { id: `${id}.failedFileUpload`, defaultMessage: "Retry file?" },
	failedFileUploadDetail: {
		id: `${id}.failedFileUploadDetail`,
		defaultMessage: "Will try to upload this file again",
	},
	failedFileUploadCancel: { id: `${id}.failedFileUploadCancel`, defaultMessage: "Cancel" },
	failedFileUploadRemove: { id: `${id}.failedFileUploadStop`, defaultMessage: "Remove" },
	failedFileUploadRetry: { id: `${id}.failedFileUploadRetry`, defaultMessage: "Retry" },
	maxFilesError: {
		id: `${id}.maxFilesError`,
		defaultMessage: "Remove at least one image to add another",
	},
	uploadError: { id: `${id}.uploadError`, defaultMessage: "Error uploading file" },
	offlineImageTitle: {
		id: `${id}.offlineImageTitle`,
		defaultMessage: "Can't preview while offline",
	},
	offlineImageMessage: {
		id: `${id}.offlineImageMessage`,
		defaultMessage: "This image can be viewed when you have an internet connection",
	},
	offlineImageOk: { id: `${id}.offlineImageOk`, defaultMessage: "OK" },
} satisfies Record<string, MessageDescriptor>;
