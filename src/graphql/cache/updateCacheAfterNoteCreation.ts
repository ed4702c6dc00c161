import type { ApolloCache, Reference } from "@apollo/client";
import { NoteFragment } from "../documents/notes";
import { mergeNotes, TEMP_NOTE_ID_PREFIX } from "./mergeNotes";

/** The number of notes on a page. */
const SHOWN = 10;

interface Notes {
	__typename: string;
	nodes: readonly Reference[];
	totalCount: number;
}

interface NoteCreated {
	cache: ApolloCache;
	result: { data?: unknown };
	context: {
		/** The temporary id of the note. */
		tempNoteId: string;
		/** The cache's name for the record, such as "Job:" and its id. */
		parentObjectId: string;
	};
}

/** Adds a new note at the start of its record's list. The saved note replaces the temporary one. */
export function updateCacheAfterNoteCreation({ cache, result, context }: NoteCreated): void {
	const note = (result.data as { data?: { note?: { id: string } } } | undefined)?.data?.note;
	if (!note) return;
	const isConfirmed = !note.id.includes(TEMP_NOTE_ID_PREFIX);
	try {
		cache.modify<{ notes: Notes }>({
			id: context.parentObjectId,
			fields: {
				notes(held) {
					const { __typename, nodes, totalCount } = held as Notes;
					const ref = cache.writeFragment({
						fragment: NoteFragment,
						fragmentName: "Note",
						data: note as never,
					}) as Reference;
					const others = nodes.filter(
						({ __ref }) => !(isConfirmed && __ref.includes(context.tempNoteId)),
					);
					// The list may have been fetched between the note's arrival and this answer.
					const isListed = others.some(({ __ref }) => __ref === ref.__ref);
					// Adds page info as for a fetched list, so that the next page can be loaded.
					return mergeNotes(undefined, {
						__typename,
						nodes: isListed ? others : [ref, ...others.slice(0, SHOWN - 1)],
						totalCount: isListed ? totalCount : totalCount + 1,
					}) as never;
				},
			},
		});
	} catch {
		// The list is refetched when it is opened.
	}
}

/** Seconds; a note that reaches the service later than this is reported. */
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
