/*
 * Defines the ids and English default texts that the components pass to formatMessage. The values
 * in braces are filled in by the caller, which must use the same argument names.
 */
import type { MessageDescriptor } from "react-intl";

const view = "features.EmailCommunication.views.AddEmailAttachments";
/**
 * Part of the ids only. A changed prefix changes each id built from it, and the translations' keys
 * must change with it.
 */
const parts = `${view}.components`;

/**
 * satisfies checks the entries but keeps their exact keys, so a misspelled message name fails to
 * compile. In pdfTitle, type QUOTE gives "Quote PDF", and a type without its own branch gives
 * "Default attachment".
 */
export const messages = {
	addEmailAttachmentsHeader: {
		id: `${view}.addEmailAttachmentsHeader`,
		defaultMessage: "Add attachments",
	},
	serverValidationError: {
		id: `${view}.serverValidationError`,
		defaultMessage:
			"Attachments could not be saved. The following {numErrors, plural, =1 {error} other {errors}} occurred:",
	},
	exceededLimitMessage: {
		id: `${parts}.FileAttachments.exceededLimitMessage`,
		defaultMessage: "File could not be attached. Selected files exceed the 10 MB limit.",
	},
	uploadedFileText: {
		id: `${parts}.FileAttachments.uploadedFileText`,
		defaultMessage: "Uploaded files",
	},
	uploadErrorMessage: {
		id: `${parts}.FileAttachments.uploadErrorMessage`,
		defaultMessage: "File could not be attached.",
	},
	uploadSize: {
		id: `${parts}.FileSizeLimitHeader.uploadSize`,
		defaultMessage: "You've attached {currentSize} out of the {maxSize} limit",
	},
	sectionTitle: {
		id: `${parts}.WorkflowFileSelector.sectionTitle`,
		defaultMessage: "{type} attachment",
	},
	defaultFileName: {
		id: `${parts}.SelectableListItem.defaultFileName`,
		defaultMessage: "file",
	},
	pdfTitle: {
		id: `${parts}.DefaultPDFItem.title`,
		defaultMessage:
			"{type, select, QUOTE {Quote PDF} INVOICE {Invoice PDF} other {Default attachment}}",
	},
	image: { id: "features.EmailCommunication.components.image", defaultMessage: "image" },
	file: { id: "features.EmailCommunication.components.file", defaultMessage: "file" },
} satisfies Record<string, MessageDescriptor>;
