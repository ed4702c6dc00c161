import type { TypedDocumentNode } from "@apollo/client";
import { NoteType } from "@/components/NoteList";
import * as client from "../documents/clientNotes";
import type {
	ClientCreateNoteMutation,
	ClientCreateNoteMutationVariables,
	ClientCreateNoteWaypointDocument,
	ClientDeleteNoteDocument,
	ClientEditNoteMutationVariables,
	NoteLinkInput,
} from "../documents/clientNotes.generated";
import * as invoice from "../documents/invoiceNotes";
import type { InvoiceCreateNoteMutationVariables } from "../documents/invoiceNotes.generated";
import * as job from "../documents/jobNotes";
import type { JobCreateNoteMutationVariables } from "../documents/jobNotes.generated";
import * as quote from "../documents/quoteNotes";
import type { QuoteCreateNoteMutationVariables } from "../documents/quoteNotes.generated";
import * as request from "../documents/requestNotes";
import type { RequestCreateNoteMutationVariables } from "../documents/requestNotes.generated";

export type { NoteCreateInput, NoteEditInput } from "../documents/clientNotes.generated";
export type LinkKey = keyof NoteLinkInput;
export type NoteLinks = Partial<Record<LinkKey, boolean>>;

/** Every mutation returns its result as `data`. */
export type NotePayload = ClientCreateNoteMutation;

/** Each type of note names its record by another variable; only that one is sent. */
export type NoteCreateVariables = ClientCreateNoteMutationVariables &
	RequestCreateNoteMutationVariables &
	QuoteCreateNoteMutationVariables &
	JobCreateNoteMutationVariables &
	InvoiceCreateNoteMutationVariables;

interface NoteMutations {
	ownerId: Exclude<keyof NoteCreateVariables, "input">;
	create: TypedDocumentNode<NotePayload, NoteCreateVariables>;
	edit: TypedDocumentNode<NotePayload, ClientEditNoteMutationVariables>;
	remove: ClientDeleteNoteDocument;
	createWaypoint: ClientCreateNoteWaypointDocument;
}

const MUTATIONS_BY_NOTE_TYPE: Record<NoteType, NoteMutations> = {
	[NoteType.Client]: {
		ownerId: "clientId",
		create: client.CLIENT_CREATE_NOTE,
		edit: client.CLIENT_EDIT_NOTE,
		remove: client.CLIENT_DELETE_NOTE,
		createWaypoint: client.CLIENT_CREATE_NOTE_WAYPOINT,
	},
	[NoteType.Request]: {
		ownerId: "requestId",
		create: request.REQUEST_CREATE_NOTE,
		edit: request.REQUEST_EDIT_NOTE,
		remove: request.REQUEST_DELETE_NOTE,
		createWaypoint: request.REQUEST_CREATE_NOTE_WAYPOINT,
	},
	[NoteType.Quote]: {
		ownerId: "quoteId",
		create: quote.QUOTE_CREATE_NOTE,
		edit: quote.QUOTE_EDIT_NOTE,
		remove: quote.QUOTE_DELETE_NOTE,
		createWaypoint: quote.QUOTE_CREATE_NOTE_WAYPOINT,
	},
	[NoteType.Job]: {
		ownerId: "jobId",
		create: job.JOB_CREATE_NOTE,
		edit: job.JOB_EDIT_NOTE,
		remove: job.JOB_DELETE_NOTE,
		createWaypoint: job.JOB_CREATE_NOTE_WAYPOINT,
	},
	[NoteType.Invoice]: {
		ownerId: "invoiceId",
		create: invoice.INVOICE_CREATE_NOTE,
		edit: invoice.INVOICE_EDIT_NOTE,
		remove: invoice.INVOICE_DELETE_NOTE,
		createWaypoint: invoice.INVOICE_CREATE_NOTE_WAYPOINT,
	},
};

export function getNoteMutations(noteType: NoteType): NoteMutations {
	const mutations = MUTATIONS_BY_NOTE_TYPE[noteType];
	if (!mutations) throw new Error(`Unhandled NoteType: ${noteType}`);
	return mutations;
}
