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
const filesOf = (note: Note | undefined) =>
	note?.fileAttachments.nodes.map(({ fileName }) => fileName) ?? [];
const authorOf = ({ createdBy }: Note) =>
	createdBy && "authorId" in createdBy ? createdBy.authorId : undefined;

/** Looks for a new note among the newest ones of its record. */
export function noteCheck(write: StoredWrite): WriteCheck {
	const { sending, operation, userId } = write;
	const { clientId, requestId, quoteId, jobId, invoiceId } = operation.variables;
	const { message } = operation.variables.input as { message: string };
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
			const record = client ?? request ?? quote ?? job ?? invoice;
			if (!record) return {};
			const notes = record.notes.nodes;
			const before = (sending?.before as string[] | undefined) ?? notes.map(({ id }) => id);
			if (!sending) return { before };
			const optimisticResponse = write.optimisticResponse as { data?: { note: Note } } | undefined;
			const sentFiles = filesOf(optimisticResponse?.data?.note);
			const sentAt = Date.parse(sending.at);
			const possibleNotes = notes.filter((note) => {
				const files = filesOf(note);
				return (
					authorOf(note) === encodedId(userId) &&
					!before.includes(note.id) &&
					// The service's times are in whole seconds.
					Date.parse(note.createdAt) >= sentAt - 2000 &&
					// Notes with photos often have no text, so the files must match too. Some of them may still be missing.
					files.length > 0 === sentFiles.length > 0 &&
					files.every((file) => sentFiles.includes(file))
				);
			});
			// Takes the oldest match. Newer ones belong to later notes with the same content.
			const note =
				possibleNotes.findLast((note) => note.message.trim() === message.trim()) ??
				// Somebody has corrected its text since.
				possibleNotes.findLast(
					({ createdAt }) => Date.parse(createdAt) <= sentAt + requestTimings.maxArrivalMs,
				);
			return {
				before,
				result: note && mutationResult("data", { note }),
				decisionReason: resendDecisionReason(write),
			};
		},
	};
}
