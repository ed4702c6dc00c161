import type { IntlShape } from "react-intl";
import { messages } from "./messages";
import type { Note } from "./types";

const PRODUCT = "Brisko";
const kinds = ["requests", "quotes", "jobs", "invoices"] as const;

export function extractNoteDetails(note: Note, formatMessage: IntlShape["formatMessage"]) {
	const linkedObjects = kinds.filter((kind) => note.linkedTo?.[kind] === true);
	const { createdBy } = note;
	const fromClient = createdBy?.__typename === "Client";
	return {
		linkedObjects,
		formattedLinkedObjects: linkedObjects.map((kind) => formatMessage(messages[kind])),
		attachments: note.fileAttachments?.nodes,
		message: note.message,
		noteType: note.__typename,
		fromClient,
		byline: fromClient ? PRODUCT : createdBy?.fullName || createdBy?.name || PRODUCT,
	};
}
