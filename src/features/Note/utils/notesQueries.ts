import { ObjectViewType } from "@/components/NoteList";
import { CLIENT_NOTES_BY_PAGE_QUERY } from "../documents/clientNotes";
import type { ClientNotesByPageDocument } from "../documents/clientNotes.generated";
import { INVOICE_NOTES_BY_PAGE_QUERY } from "../documents/invoiceNotes";
import { JOB_NOTES_BY_PAGE_QUERY } from "../documents/jobNotes";
import { QUOTE_NOTES_BY_PAGE_QUERY } from "../documents/quoteNotes";
import { REQUEST_NOTES_BY_PAGE_QUERY } from "../documents/requestNotes";
import { VISIT_NOTES_BY_PAGE_QUERY } from "../documents/visitNotes";

/** The queries for a page of notes. They differ only in the type of the record. */
export const NOTES_QUERIES: Record<ObjectViewType, ClientNotesByPageDocument> = {
	[ObjectViewType.Client]: CLIENT_NOTES_BY_PAGE_QUERY,
	[ObjectViewType.Request]: REQUEST_NOTES_BY_PAGE_QUERY,
	[ObjectViewType.Quote]: QUOTE_NOTES_BY_PAGE_QUERY,
	[ObjectViewType.Job]: JOB_NOTES_BY_PAGE_QUERY,
	[ObjectViewType.Invoice]: INVOICE_NOTES_BY_PAGE_QUERY,
	[ObjectViewType.Visit]: VISIT_NOTES_BY_PAGE_QUERY,
};
