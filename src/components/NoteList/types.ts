import type { StoredFile } from "@/tessaline";

/** The kinds of screens that show notes and files. */
export enum ObjectViewType {
	Client = "Client",
	Invoice = "Invoice",
	Job = "Job",
	Quote = "Quote",
	Request = "Request",
	Visit = "Visit",
}

/** The service's names of the kinds of notes. What is written on a visit is a note of its job. */
export enum NoteType {
	Client = "ClientNote",
	Invoice = "InvoiceNote",
	Job = "JobNote",
	Quote = "QuoteNote",
	Request = "RequestNote",
}

/** The object whose screen shows the notes. */
export interface ObjectViewContext {
	/** Empty while it loads. */
	id: string;
	/** What owns the notes when it isn't the shown object: a visit names its job. */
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
	/** Other kinds of work where the note shows as well. */
	linkedTo?: {
		requests?: boolean | null;
		quotes?: boolean | null;
		jobs?: boolean | null;
		invoices?: boolean | null;
	} | null;
	fileAttachments?: { nodes: readonly (StoredFile & { id: string })[] } | null;
}

/** Shows an error text above the notes, or takes it away. False: nobody is looking, and it shows nothing. */
export type HandleNoteError = (error?: string) => boolean;

const noteTypes: Record<ObjectViewType, NoteType> = {
	Client: NoteType.Client,
	Invoice: NoteType.Invoice,
	Job: NoteType.Job,
	Quote: NoteType.Quote,
	Request: NoteType.Request,
	Visit: NoteType.Job,
};

/** What is written on such a screen. */
export function getNoteTypeFromObjectViewType(type: ObjectViewType): NoteType {
	const noteType = noteTypes[type];
	if (!noteType) throw new Error(`Unhandled ObjectViewType: ${type}`);
	return noteType;
}
