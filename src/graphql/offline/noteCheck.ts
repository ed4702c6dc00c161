/*
 * Works out whether a note that was sent before already exists at the service, by comparing the
 * newest notes of its record with those from before the sending. Without a send attempt,
 * `interpret` only reports the ids that are there. With one, it leaves out the ids in
 * `sending.before` and lets `findArrivedNote` match the rest by author, time, files and text. A
 * match becomes the mutation's result. The ids therefore have to be recorded before the note is
 * sent.
 */
import { gql } from "@apollo/client";
import { encodedId } from "@/utils/encodedId";
import { requestTimings } from "@/utils/unconfirmedRequests";
import { NoteFragment } from "../documents/notes";
import { mutationResult } from "../links/payloads";
import type { WriteCheck } from "./checkWrite";
import { resendDecisionReason } from "./decisionReasons";
import type {
	NewestNoteFragment,
	NewestNotesDocument,
	NewestNotesQuery,
} from "./noteCheck.generated";
import type { SendAttempt } from "./operationContext";
import type { StoredWrite } from "./storedWrites";

/** The newest notes of a record. Only its own type is included. */
const NEWEST_NOTES_QUERY: NewestNotesDocument = gql`
	fragment NewestNote on NoteInterface {
		...Note
		createdBy {
			... on User {
				authorId: id
			}
		}
	}
	query NewestNotes(
		$id: EncodedId!
		$isClient: Boolean!
		$isRequest: Boolean!
		$isQuote: Boolean!
		$isJob: Boolean!
		$isInvoice: Boolean!
	) {
		client(id: $id) @include(if: $isClient) {
			id
			notes(first: 10, sort: { key: CREATED_AT, direction: DESCENDING }) {
				nodes {
					...NewestNote
				}
			}
		}
		request(id: $id) @include(if: $isRequest) {
			id
			notes(first: 10, sort: { key: CREATED_AT, direction: DESCENDING }) {
				nodes {
					...NewestNote
				}
			}
		}
		quote(id: $id) @include(if: $isQuote) {
			id
			notes(first: 10, sort: { key: CREATED_AT, direction: DESCENDING }) {
				nodes {
					...NewestNote
				}
			}
		}
		job(id: $id) @include(if: $isJob) {
			id
			notes(first: 10, sort: { key: CREATED_AT, direction: DESCENDING }) {
				nodes {
					...NewestNote
				}
			}
		}
		invoice(id: $id) @include(if: $isInvoice) {
			id
			notes(first: 10, sort: { key: CREATED_AT, direction: DESCENDING }) {
				nodes {
					...NewestNote
				}
			}
		}
	}
	${NoteFragment}
`;

type Note = NewestNoteFragment;
const fileNamesOf = (note: Note | undefined) =>
	note?.fileAttachments.nodes.map(({ fileName }) => fileName) ?? [];
/**
 * Undefined for a note without an author, or whose author isn't a user.
 */
const authorOf = ({ createdBy }: Note) =>
	createdBy && "authorId" in createdBy ? createdBy.authorId : undefined;

/** Looks for a new note among the newest ones of its record. */
export function noteCheck(write: StoredWrite): WriteCheck {
	const { sending, operation } = write;
	const { clientId, requestId, quoteId, jobId, invoiceId } = operation.variables;
	const variables = {
		id: clientId ?? requestId ?? quoteId ?? jobId ?? invoiceId,
		isClient: clientId !== undefined,
		isRequest: requestId !== undefined,
		isQuote: quoteId !== undefined,
		isJob: jobId !== undefined,
		isInvoice: invoiceId !== undefined,
	};
	return {
		queries: [{ query: NEWEST_NOTES_QUERY, variables }],
		interpret({ client, request, quote, job, invoice }: NewestNotesQuery) {
			// Fields that the flags left out are undefined, so this finds the one that was asked
			// for.
			const record = client ?? request ?? quote ?? job ?? invoice;
			if (!record) return {};
			const newestNotes = record.notes.nodes;
			const newestNoteIds = newestNotes.map(({ id }) => id);
			if (!sending) return { before: newestNoteIds };
			// If no ids were recorded before the sending, the present notes count as earlier ones.
			// None is left to match, so no result is reported.
			const earlierNoteIds = (sending.before as string[] | undefined) ?? newestNoteIds;
			const notesSinceSending = newestNotes.filter(({ id }) => !earlierNoteIds.includes(id));
			const arrivedNote = findArrivedNote(notesSinceSending, write, sending);
			// The ids from before the sending are kept, not the current ones, or a later check
			// would take an arrived note for an old one.
			return {
				before: earlierNoteIds,
				result: arrivedNote && mutationResult("data", { note: arrivedNote }),
				decisionReason: resendDecisionReason(write),
			};
		},
	};
}

/** Finds the note that this write has created, among notes that come newest first. */
function findArrivedNote(
	notes: readonly Note[],
	{ operation, userId, optimisticResponse }: StoredWrite,
	sending: SendAttempt,
): Note | undefined {
	const { message } = operation.variables.input as { message: string };
	const response = optimisticResponse as { data?: { note: Note } } | undefined;
	// The optimistic response holds the note as the phone shows it, including the names of its
	// files.
	const sentFiles = fileNamesOf(response?.data?.note);
	const sentAt = Date.parse(sending.at);

	// The time has a margin of two seconds: for a note sent at 12:00:05.900, a creation time of
	// 12:00:05 is 900 ms earlier and still passes.
	const possibleNotes = notes.filter((note) => {
		const isByThisUser = authorOf(note) === encodedId(userId);
		// The service's times are in whole seconds.
		const wasCreatedSince = Date.parse(note.createdAt) >= sentAt - 2000;
		// Notes with photos often have no text, so the files must match too. Some of them may still be missing.
		const files = fileNamesOf(note);
		const hasFiles = files.length > 0;
		const wasSentWithFiles = sentFiles.length > 0;
		// If a.jpg and b.jpg were sent, a note with only a.jpg matches, but one with no files or
		// with c.jpg doesn't.
		const hasSameFiles =
			hasFiles === wasSentWithFiles && files.every((file) => sentFiles.includes(file));
		return isByThisUser && wasCreatedSince && hasSameFiles;
	});

	// The oldest match is taken, since newer ones belong to later notes with the same content.
	const noteWithSameText = possibleNotes.findLast((note) => note.message.trim() === message.trim());
	if (noteWithSameText) return noteWithSameText;
	// Somebody may have corrected its text since.
	const latestArrival = sentAt + requestTimings.maxArrivalMs;
	// Without the same text, a note counts only if it was created while the request could still
	// arrive. Again the oldest is taken.
	return possibleNotes.findLast(({ createdAt }) => Date.parse(createdAt) <= latestArrival);
}
