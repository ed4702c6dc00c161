import { type ApolloCache, gql, type Reference } from "@apollo/client";
import { NoteFragment } from "../documents/notes";
import { type Notes, TEMP_NOTE_ID_PREFIX, waitingNotesId, withNewNote } from "./mergeNotes";

const WAITING_NOTES = gql`
	fragment WaitingNotes on NoteInterfaceConnection {
		nodes {
			id
		}
	}
`;

interface NoteCreated {
	cache: ApolloCache;
	result: { data?: unknown };
	context: {
		/** The cache's name for the record, such as "Job:" and its id. */
		parentObjectId: string;
	};
}

/** Adds a new note at the start of its record's list: first one that waits to be sent, and then the service's own. */
export function updateCacheAfterNoteCreation({ cache, result, context }: NoteCreated): void {
	const note = (result.data as { data?: { note?: { id: string } } } | undefined)?.data?.note;
	if (!note) return;
	const ref = cache.writeFragment({
		fragment: NoteFragment,
		fragmentName: "Note",
		data: note as never,
	}) as Reference;
	if (!note.id.includes(TEMP_NOTE_ID_PREFIX)) {
		cache.modify<{ notes: Notes | null }>({
			id: context.parentObjectId,
			fields: { notes: (notes) => (notes && withNewNote(notes as Notes, ref)) as never },
		});
		return;
	}
	const id = waitingNotesId(context.parentObjectId);
	const hasWaitingNotes = cache.modify<{ nodes: readonly Reference[] }>({
		id,
		fields: { nodes: (nodes) => [ref, ...(nodes as readonly Reference[])] as never },
	});
	if (!hasWaitingNotes)
		cache.writeFragment({
			id,
			fragment: WAITING_NOTES,
			data: { __typename: "NoteInterfaceConnection", nodes: [note] },
		});
}

/** In seconds. A note that reaches the service later than this is reported. */
const NOTE_SAVE_THRESHOLD = 30;

export function logOfflineNoteSave({
	tempCreatedAt,
	serverCreatedAt,
	recordOfflineNoteSave,
}: {
	tempCreatedAt: string;
	serverCreatedAt: string;
	recordOfflineNoteSave: (attributes: Record<string, string>) => void;
}): void {
	const seconds = Math.trunc((Date.parse(serverCreatedAt) - Date.parse(tempCreatedAt)) / 1000);
	if (seconds > NOTE_SAVE_THRESHOLD)
		recordOfflineNoteSave({
			source: "Note",
			time_in_seconds_until_server_saved: String(seconds),
		});
}
