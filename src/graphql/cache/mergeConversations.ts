import type { FieldMergeFunction, Reference } from "@apollo/client";

interface Edge {
	node: Reference;
}
interface Page {
	edges?: readonly Edge[];
	pageInfo?: unknown;
}

const refsOf = (edges: readonly Edge[]) => new Set(edges.map(({ node }) => node.__ref));

/** Removes duplicates: a new message may push an older one to the next page. */
const withoutDuplicates = (edges: readonly Edge[]): Edge[] => {
	const edgesByRef = new Map<string, Edge>();
	for (const edge of edges)
		if (!edgesByRef.has(edge.node.__ref)) edgesByRef.set(edge.node.__ref, edge);
	return [...edgesByRef.values()];
};

/**
 * Messages are sorted newest first, and are never deleted. If a refetched first page overlaps with the existing
 * messages, those around it stay: the user may be reading older ones, and the socket may have delivered newer ones.
 */
export const mergeMessages: FieldMergeFunction<Page | null> = (existing, incoming) => {
	if (!existing?.edges || !incoming?.edges) return incoming;
	const incomingRefs = refsOf(incoming.edges);
	const isShared = ({ node }: Edge) => incomingRefs.has(node.__ref);
	const firstShared = existing.edges.findIndex(isShared);
	if (firstShared < 0) return { ...incoming, edges: withoutDuplicates(incoming.edges) };
	const hasOlder = existing.edges.slice(firstShared).some((edge) => !isShared(edge));
	return {
		...incoming,
		edges: withoutDuplicates([
			...existing.edges.slice(0, firstShared),
			...incoming.edges,
			...existing.edges,
		]),
		pageInfo: hasOlder ? existing.pageInfo : incoming.pageInfo,
	};
};

/**
 * Conversations are sorted by their newest message, so the changed ones are on the first page. If it reaches down to
 * unchanged ones, the rest of the list stays behind it.
 */
export const mergeConversations: FieldMergeFunction<Page | null> = (
	existing,
	incoming,
	{ args },
) => {
	if (!existing?.edges || !incoming?.edges?.length) return incoming;
	const edges = withoutDuplicates(incoming.edges);
	const incomingRefs = refsOf(edges);
	const lastIncomingRef = edges.at(-1)?.node.__ref;
	const lastIncomingIndex = existing.edges.findIndex(({ node }) => node.__ref === lastIncomingRef);
	const overlaps =
		lastIncomingIndex >= 0 &&
		existing.edges.slice(0, lastIncomingIndex).every(({ node }) => incomingRefs.has(node.__ref));
	const olderEdges = existing.edges.filter(({ node }) => !incomingRefs.has(node.__ref));
	// In a search or in the unread list, the older entries may not match any more.
	const isFiltered = args?.searchTerm || args?.filter?.hasNotification;
	if (isFiltered || !overlaps || !olderEdges.length) return { ...incoming, edges };
	return { ...incoming, edges: [...edges, ...olderEdges], pageInfo: existing.pageInfo };
};
