import type { MessageDescriptor } from "react-intl";

const sections = "features.Quote.QuoteLayoutSections" as const;
const screen = `${sections}.views.QuoteFileUpload` as const;
const edit = `${sections}.components.Files.FilesEdit` as const;
const grid = `${sections}.components.Files.Attachments` as const;

export const messages = {
	addImagesTitle: { id: `${screen}.addImagesTitle`, defaultMessage: "Add images" },
	addAttachmentsTitle: { id: `${screen}.addAttachmentsTitle`, defaultMessage: "Add attachments" },
	editImagesTitle: { id: `${screen}.editImagesTitle`, defaultMessage: "Edit images" },
	editAttachmentsTitle: {
		id: `${screen}.editAttachmentsTitle`,
		defaultMessage: "Edit attachments",
	},
	addImages: { id: `${edit}.addImages`, defaultMessage: "Add images" },
	addAttachments: { id: `${edit}.addAttachments`, defaultMessage: "Add files" },
	uploadCounter: {
		id: `${edit}.uploadCounter`,
		defaultMessage: "{current} of {maximum} uploaded",
	},
	removeAllImages: { id: `${edit}.removeAllImages`, defaultMessage: "Remove All" },
	removeAllImagesTitle: {
		id: `${edit}.removeAllImagesTitle`,
		defaultMessage: "Remove All Images",
	},
	removeAllImagesMessage: {
		id: `${edit}.removeAllImagesMessage`,
		defaultMessage: "Are you sure you want to remove all images? This action cannot be undone.",
	},
	saveButtonLabel: { id: `${edit}.saveButtonLabel`, defaultMessage: "Save" },
	serverValidationError: {
		id: `${edit}.serverValidationError`,
		defaultMessage: "Something went wrong",
	},
	failedFileUploadTitle: { id: `${grid}.failedFileUploadTitle`, defaultMessage: "Upload Failed" },
	failedFileUploadDetail: {
		id: `${grid}.failedFileUploadDetail`,
		defaultMessage: "The file upload failed. Would you like to remove it?",
	},
	failedFileUploadRemove: { id: `${grid}.failedFileUploadRemove`, defaultMessage: "Remove" },
	cancelFileUploadTitle: { id: `${grid}.cancelFileUploadTitle`, defaultMessage: "Cancel Upload" },
	cancelFileUploadDetail: {
		id: `${grid}.cancelFileUploadDetail`,
		defaultMessage: "Are you sure you want to cancel this upload?",
	},
	cancelFileUploadStop: { id: `${grid}.cancelFileUploadStop`, defaultMessage: "Stop Upload" },
	invalidFileType: {
		id: `${grid}.invalidFileType`,
		defaultMessage: "Each file must be one of {validTypes}",
	},
	fileSizeLimit: {
		id: `${grid}.fileSizeLimit`,
		defaultMessage: "Each file must be under {maxSize}MB",
	},
	maxFilesLimit: {
		id: `${grid}.maxFilesLimit`,
		defaultMessage: "Cannot exceed a maximum of {maxFiles} files",
	},
	cancelButton: { id: `${grid}.cancelButton`, defaultMessage: "Cancel" },
	imageWord: { id: `${grid}.imageWord`, defaultMessage: "image" },
	fileWord: { id: `${grid}.fileWord`, defaultMessage: "file" },
} satisfies Record<string, MessageDescriptor>;
