import type { MessageDescriptor } from "react-intl";

const id = "features.JobForm.components.FileUploadStatusBanner";

export const messages = {
	retry: { id: `${id}.retry`, defaultMessage: "Retry upload" },
	remove: { id: `${id}.remove`, defaultMessage: "Remove images" },
	uploadsFailed: {
		id: `${id}.uploadsFailed`,
		defaultMessage: "{failedUploadCount} of {totalUploadCount} image uploads failed",
	},
	uploadsAttempting: {
		id: `${id}.uploadsAttempting`,
		defaultMessage: "Uploading {completedUploadCount} of {totalUploadCount} images",
	},
	uploadsCompleted: { id: `${id}.uploadsCompleted`, defaultMessage: "All uploads complete" },
	removeConfirmTitle: { id: `${id}.removeConfirmTitle`, defaultMessage: "Remove images" },
	removeConfirmDetail: {
		id: `${id}.removeConfirmDetail`,
		defaultMessage: "The images that failed to upload will be removed from this job form",
	},
	removeConfirmCancel: { id: `${id}.removeConfirmCancel`, defaultMessage: "Cancel" },
	removeConfirmRemove: { id: `${id}.removeConfirmRemove`, defaultMessage: "Remove" },
} satisfies Record<string, MessageDescriptor>;
