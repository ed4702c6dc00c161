import type { Reference } from "@apollo/client";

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
