import type { MessageDescriptor } from "react-intl";

const screen = "features.Quote.QuoteLayoutSections.views.Introduction" as const;
const edit = "features.Quote.QuoteLayoutSections.components.Introduction.IntroductionEdit" as const;

export const messages = {
	addIntroduction: { id: `${screen}.addIntroduction`, defaultMessage: "Add introduction" },
	editIntroduction: { id: `${screen}.editIntroduction`, defaultMessage: "Edit introduction" },
	saveButtonLabel: { id: `${edit}.saveButtonLabel`, defaultMessage: "Save" },
	remove: { id: `${edit}.moreActionsRemoveLabel`, defaultMessage: "Remove introduction" },
	removeConfirmTitle: { id: `${edit}.removeConfirmTitle`, defaultMessage: "Remove introduction" },
	removeConfirmMessage: {
		id: `${edit}.removeConfirmMessage`,
		defaultMessage: "Are you sure you want to remove this introduction?",
	},
	serverValidationError: {
		id: `${edit}.serverValidationError`,
		defaultMessage: "Something went wrong",
	},
	titlePlaceholder: { id: `${edit}.titlePlaceholder`, defaultMessage: "Title" },
	descriptionPlaceholder: { id: `${edit}.descriptionPlaceholder`, defaultMessage: "Description" },
	titleMaxLength: {
		id: `${edit}.titleMaxLength`,
		defaultMessage: "Title must be 255 or fewer characters",
	},
	descriptionMaxLength: {
		id: `${edit}.descriptionMaxLength`,
		defaultMessage: "Description must be 10,000 or fewer characters",
	},
	imageInputLabel: { id: `${edit}.imageInputLabel`, defaultMessage: "Add Image" },
	invalidFileType: {
		id: `${edit}.invalidFileType`,
		defaultMessage: "Image must be one of {validTypes}",
	},
	invalidFileSize: {
		id: `${edit}.invalidFileSize`,
		defaultMessage: "Image must be under {maxFileSize}MB",
	},
	uploadFailed: {
		id: `${edit}.uploadFailed`,
		defaultMessage: "The image couldn't be uploaded. Please try again.",
	},
	imageWord: { id: `${edit}.imageWord`, defaultMessage: "image" },
	stopUploadTitle: { id: `${edit}.stopUploadTitle`, defaultMessage: "Stop the upload?" },
	stopUploadDetail: {
		id: `${edit}.stopUploadDetail`,
		defaultMessage: "The image won't be saved with the introduction.",
	},
	keepUploading: { id: `${edit}.keepUploading`, defaultMessage: "Keep uploading" },
	stopUpload: { id: `${edit}.stopUpload`, defaultMessage: "Stop" },
} satisfies Record<string, MessageDescriptor>;
