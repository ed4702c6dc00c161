import type { MessageDescriptor } from "react-intl";

const id = "features.Note.views.NoteUpsert";

export const messages = {
	noteCreateModalTitle: { id: `${id}.noteCreateModalTitle`, defaultMessage: "New note" },
	noteEditModalTitle: { id: `${id}.noteEditModalTitle`, defaultMessage: "Edit note" },
	messagePlaceholder: {
		id: `${id}.messagePlaceholder`,
		defaultMessage: "Write a note to your team",
	},
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Note cannot be saved",
	},
	emptyNote: { id: `${id}.emptyNote`, defaultMessage: "Write something or attach a file" },
	noteNotFound: {
		id: `${id}.noteNotFound`,
		defaultMessage: "This note is no longer on your phone. Open the notes again to edit it.",
	},
	attachFilesHeader: { id: `${id}.attachFilesHeader`, defaultMessage: "Attach files & photos" },
	linkNoteHeader: { id: `${id}.linkNoteHeader`, defaultMessage: "Link note" },
	linkNoteDescription: {
		id: `${id}.linkNoteDescription`,
		defaultMessage: "Share note internally on selected client work",
	},
	requests: { id: `${id}.requestLinkCheckboxLabel`, defaultMessage: "Requests" },
	quotes: { id: `${id}.quoteLinkCheckboxLabel`, defaultMessage: "Quotes" },
	jobs: { id: `${id}.jobLinkCheckboxLabel`, defaultMessage: "Jobs" },
	invoices: { id: `${id}.invoiceLinkCheckboxLabel`, defaultMessage: "Invoices" },
	fileUploadFailed: {
		id: `${id}.fileUploadFailed`,
		defaultMessage: "Failed files will not be attached on save",
	},
	deleteLabel: { id: `${id}.deleteLabel`, defaultMessage: "Delete note" },
	deleteConfirmationTitleLabel: {
		id: `${id}.deleteConfirmationTitleLabel`,
		defaultMessage: "Delete note?",
	},
	deleteConfirmationDescriptionLabel: {
		id: `${id}.deleteConfirmationDescriptionLabel`,
		defaultMessage: "This note will be permanently removed",
	},
	cancelAlertOption: { id: `${id}.cancelAlertOption`, defaultMessage: "Cancel" },
	confirmDeleteAlertOption: { id: `${id}.confirmDeleteAlertOption`, defaultMessage: "Delete" },
	deleteToastMessage: { id: `${id}.deleteToastMessage`, defaultMessage: "Note deleted" },
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Save" },
	cancelFileUpload: { id: `${id}.cancelFileUpload`, defaultMessage: "Stop file upload?" },
	cancelFileUploadDetail: {
		id: `${id}.cancelFileUploadDetail`,
		defaultMessage: "This will remove the uploading file",
	},
	cancelFileUploadCancel: { id: `${id}.cancelFileUploadCancel`, defaultMessage: "Cancel" },
	cancelFileUploadStop: { id: `${id}.cancelFileUploadStop`, defaultMessage: "Stop" },
	failedFileUpload: { id: `${id}.failedFileUpload`, defaultMessage: "Remove file?" },
	failedFileUploadDetail: {
		id: `${id}.failedFileUploadDetail`,
		defaultMessage: "Remove this file from the note",
	},
	failedFileUploadCancel: { id: `${id}.failedFileUploadCancel`, defaultMessage: "Cancel" },
	failedFileUploadStop: { id: `${id}.failedFileUploadStop`, defaultMessage: "Remove" },
	leftNote: {
		id: `${id}.leftNote`,
		defaultMessage: "{note}: what it was written on has been deleted.",
	},
	refusedNote: { id: `${id}.refusedNote`, defaultMessage: "{note}: it was not saved." },
	takeLeftNote: { id: `${id}.takeLeftNote`, defaultMessage: "Add It Here" },
	image: { id: `${id}.image`, defaultMessage: "image" },
	file: { id: `${id}.file`, defaultMessage: "file" },
} satisfies Record<string, MessageDescriptor>;
