import type { FieldReadFunction, Reference } from "@apollo/client";
import { firstPageInfo, type PageInfo, shiftPageInfo } from "./notePages";

interface Edge {
	cursor: string;
	node: Reference;
}

export interface Notes {
	nodes?: readonly (Reference | null)[] | null;
	edges?: readonly Edge[] | null;
	pageInfo?: PageInfo | null;
	totalCount?: number;
	[other: string]: unknown;
}

/** Prefix of the id of a note that the service hasn't confirmed. */
export const TEMP_NOTE_ID_PREFIX = "temp-id-";

const edgeOf = (node: Reference): Edge => ({ cursor: "", node });
const isWaitingNote = (note: Reference | null) =>
	note?.__ref.includes(TEMP_NOTE_ID_PREFIX) ?? false;

/**
 * The id of the notes that wait to be sent for a record. They have one of their own: an optimistic change copies all of
 * the record that it touches, and would hide everything newer about it until the note is sent.
 */
export const waitingNotesId = (recordId: string) => `NoteInterfaceConnection:waiting ${recordId}`;

/**
 * Pages of notes and the list of a record's screen are one list in the cache. The incoming notes replace the existing
 * ones: whoever fetches a further page writes it together with the notes before it.
 */
export function mergeNotes(
	existing: Notes | null | undefined,
	incoming: Notes | null,
): Notes | null | undefined {
	if (!incoming) return incoming;
	if (!incoming.edges && !("nodes" in incoming)) return undefined;
	const allNotes = incoming.edges?.map(({ node }) => node) ?? incoming.nodes ?? [];
	// A list that was read from the cache begins with the waiting notes.
	const nodes = allNotes.filter((note) => !isWaitingNote(note));
	const waitingCount = allNotes.length - nodes.length;
	const { totalCount } = incoming;
	return {
		...existing,
		...incoming,
		...(totalCount !== undefined && { totalCount: totalCount - waitingCount }),
		nodes,
		edges:
			incoming.edges?.filter(({ node }) => !isWaitingNote(node)) ??
			nodes.map((node) => edgeOf(node as Reference)),
		pageInfo: incoming.edges ? incoming.pageInfo : firstPageInfo(nodes.length),
	};
}

/** The list with a note that was just written. */
export function withNewNote(notes: Notes, note: Reference): Notes {
	const { nodes, edges, totalCount, pageInfo } = notes;
	// The list may have been fetched between the note's arrival and this result.
	if (nodes?.some((listedNote) => listedNote?.__ref === note.__ref)) return notes;
	return {
		...notes,
		nodes: [note, ...(nodes ?? [])],
		edges: [edgeOf(note), ...(edges ?? [])],
		...(totalCount !== undefined && { totalCount: totalCount + 1 }),
		pageInfo: shiftPageInfo(pageInfo, 1),
	};
}

/**
 * Puts the notes that wait to be sent in front, and leaves out deleted ones. A missing note would make the whole list
 * incomplete, and the deleted note would stay visible until a refetch.
 */
export const readNotes: FieldReadFunction<Notes | null> = (notes, { canRead, readField }) => {
	if (!notes) return notes;
	const id = waitingNotesId(`${readField("__typename")}:${readField("id")}`);
	const waitingNotes = (readField<readonly Reference[]>("nodes", { __ref: id }) ?? []).filter(
		canRead,
	);
	// Apollo itself leaves deleted notes out of `nodes`, but doesn't look into edges.
	const edges = notes.edges?.filter(({ node }) => canRead(node));
	const deletedCount = (notes.edges?.length ?? 0) - (edges?.length ?? 0);
	if (!deletedCount && !waitingNotes.length) return notes;
	const { nodes, totalCount, pageInfo } = notes;
	return {
		...notes,
		nodes: [...waitingNotes, ...(nodes ?? [])],
		edges: [...waitingNotes.map(edgeOf), ...(edges ?? [])],
		...(totalCount !== undefined && { totalCount: totalCount + waitingNotes.length }),
		// The service's next page begins after this position, and the service no longer counts the deleted notes.
		pageInfo: shiftPageInfo(pageInfo, -deletedCount),
	};
};
