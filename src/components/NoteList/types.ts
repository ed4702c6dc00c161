import type { RuleName } from "@/providers/Authorization";
import type { StoredFile } from "@/tessaline";

/** The types of screens that show notes and files. */
export enum ObjectViewType {
	Client = "Client",
	Invoice = "Invoice",
	Job = "Job",
	Quote = "Quote",
	Request = "Request",
	Visit = "Visit",
}

/** The service's types of notes. A note that is written on a visit belongs to its job. */
export enum NoteType {
	Client = "ClientNote",
	Invoice = "InvoiceNote",
	Job = "JobNote",
	Quote = "QuoteNote",
	Request = "RequestNote",
}

/** The right to write and edit notes of a type. */
export const noteRights: Record<NoteType, RuleName> = {
	[NoteType.Client]: "editClientNotes",
	[NoteType.Invoice]: "editInvoiceNotes",
	[NoteType.Job]: "editJobNotes",
	[NoteType.Quote]: "editQuoteNotes",
	[NoteType.Request]: "editRequestNotes",
};

/** The record whose screen shows the notes. */
export interface ObjectViewContext {
	/** Empty while it loads. */
	id: string;
	/** The owner of the notes, if it isn't the shown record: for a visit, its job. */
	parentId?: string;
	type: ObjectViewType;
}

interface Author {
	__typename?: string;
	fullName?: string | null;
	name?: string | null;
}

export interface Note {
	id: string;
	__typename?: string;
	message: string;
	createdAt: string;
	createdBy?: Author | null;
	/** The other types of records on which the note is also shown. */
	linkedTo?: {
		requests?: boolean | null;
		quotes?: boolean | null;
		jobs?: boolean | null;
		invoices?: boolean | null;
	} | null;
	fileAttachments?: { nodes: readonly (StoredFile & { id: string })[] } | null;
}

/** Shows an error above the notes, or removes it. Returns false if the screen isn't visible, and then shows nothing. */
export type HandleNoteError = (error?: string) => boolean;

const noteTypes: Record<ObjectViewType, NoteType> = {
	Client: NoteType.Client,
	Invoice: NoteType.Invoice,
	Job: NoteType.Job,
	Quote: NoteType.Quote,
	Request: NoteType.Request,
	Visit: NoteType.Job,
};

/** The type of the notes that are written on such a screen. */
export function getNoteTypeFromObjectViewType(type: ObjectViewType): NoteType {
	const noteType = noteTypes[type];
	if (!noteType) throw new Error(`Unhandled ObjectViewType: ${type}`);
	return noteType;
}
