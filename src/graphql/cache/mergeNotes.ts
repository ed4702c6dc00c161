import type { FieldReadFunction, Reference } from "@apollo/client";
import { decodedId, encodedId } from "@/utils/encodedId";

interface Notes {
	nodes?: (Reference | null)[] | null;
	edges?: { node: Reference }[] | null;
	pageInfo?: { endCursor?: string | null } | null;
	[other: string]: unknown;
}

/** Prefix of the id of a note that the service hasn't confirmed. */
export const TEMP_NOTE_ID_PREFIX = "temp-id-";

/** The service's cursors encode a note's position in the list. */
const cursorAfter = (notes: number) => encodedId(notes).replace(/=+$/, "");

/** More notes may follow even if there are fewer than requested: the service may limit the page. */
const firstPage = (notes: number) => ({
	startCursor: cursorAfter(1),
	endCursor: cursorAfter(notes),
	hasNextPage: true,
	__typename: "PageInfo",
});

/** Keeps notes that wait to be sent at the start of the list. */
export function mergeNotes(
	existing: Notes | null | undefined,
	incoming: Notes | null,
): Notes | null | undefined {
	if (!incoming) return incoming;
	const waiting = (existing?.nodes ?? []).filter((note) =>
		note?.__ref.includes(TEMP_NOTE_ID_PREFIX),
	);
	if (incoming.edges)
		return {
			...existing,
			...incoming,
			nodes: [...waiting, ...incoming.edges.map(({ node }) => node)],
		};
	if (!("nodes" in incoming)) return undefined;
	const nodes = [...waiting, ...(incoming.nodes ?? [])];
	return {
		...existing,
		...incoming,
		nodes,
		edges: nodes.map((node) => ({ cursor: "", node: node as Reference })),
		pageInfo: firstPage(incoming.nodes?.length ?? 0),
	};
}

/**
 * Leaves out deleted notes. A missing note would make the whole list incomplete, and the deleted note would stay
 * visible until a refetch. The end cursor counts the notes before it, so it is reduced too.
 */
export const readNotes: FieldReadFunction<Notes | null> = (notes, { canRead }) => {
	const edges = notes?.edges?.filter(({ node }) => canRead(node));
	const gone = (notes?.edges?.length ?? 0) - (edges?.length ?? 0);
	if (!notes || !gone) return notes;
	const { pageInfo } = notes;
	const before = Number(pageInfo?.endCursor && decodedId(pageInfo.endCursor));
	if (!(before > gone)) return { ...notes, edges };
	return { ...notes, edges, pageInfo: { ...pageInfo, endCursor: cursorAfter(before - gone) } };
};
