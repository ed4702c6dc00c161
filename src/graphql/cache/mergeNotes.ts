import type { FieldReadFunction, Reference } from "@apollo/client";

interface Notes {
	nodes?: (Reference | null)[] | null;
	edges?: { node: Reference }[] | null;
	[other: string]: unknown;
}

/** Begins the id of a note that the service hasn't confirmed. */
export const TEMP_NOTE_ID_PREFIX = "temp-id-";

/** Says that the newest ten notes are here and more may follow: they are fetched ten at a time. */
const FIRST_TEN = {
	startCursor: "MQ",
	endCursor: "MTA",
	hasNextPage: true,
	__typename: "PageInfo",
};

/** Notes that the service hasn't answered yet stay in front of whatever arrives. */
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
		pageInfo: FIRST_TEN,
	};
}

/**
 * Without those that were deleted: an edge that leads nowhere would make the whole list count as incomplete, and
 * the deleted note would stay until it could be fetched anew.
 */
export const readNotes: FieldReadFunction<Notes | null> = (notes, { canRead }) => {
	const edges = notes?.edges?.filter(({ node }) => canRead(node));
	return notes && edges?.length !== notes.edges?.length ? { ...notes, edges } : notes;
};
