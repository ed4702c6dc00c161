import type { MessageDescriptor } from "react-intl";

const list = "components.NoteList";
const card = `${list}.components.NoteCard` as const;

export const messages = {
	addNoteButton: { id: `${list}.addNoteButton`, defaultMessage: "Add Note" },
	addPhotoButton: { id: `${list}.addPhotoButton`, defaultMessage: "Add Photo" },
	viewAllButton: { id: `${list}.viewAllButton`, defaultMessage: "View All" },
	noteSubHeader: { id: `${card}.noteSubHeader`, defaultMessage: "Created {date} {time}" },
	noteLinks: { id: `${card}.noteLinks`, defaultMessage: "Linked to related {objects}" },
	requests: { id: `${card}.requests`, defaultMessage: "requests" },
	quotes: { id: `${card}.quotes`, defaultMessage: "quotes" },
	jobs: { id: `${card}.jobs`, defaultMessage: "jobs" },
	invoices: { id: `${card}.invoices`, defaultMessage: "invoices" },
	editButton: { id: `${card}.editButton`, defaultMessage: "Edit" },
	attachedFile: { id: `${card}.attachedFile`, defaultMessage: "Attached files" },
	attachedFileFromClient: {
		id: `${card}.attachedFileFromClient`,
		defaultMessage: "Attached files from client",
	},
	waitingToSync: { id: `${card}.waitingToSync`, defaultMessage: "Waiting to sync until online" },
	waitingToSyncAlertTitle: {
		id: `${card}.waitingToSyncAlertTitle`,
		defaultMessage: "Cannot edit note",
	},
	waitingToSyncAlertLabel: {
		id: `${card}.waitingToSyncAlertLabel`,
		defaultMessage: "Notes cannot be edited until they have synced to the server.",
	},
	thirdPartyUploadDisclaimer: {
		id: `${card}.thirdPartyUploadDisclaimer`,
		defaultMessage:
			"Ensure image use complies with applicable laws and client agreements. Brisko does not control or monitor uploaded images.",
	},
} satisfies Record<string, MessageDescriptor>;
