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
const unique = (edges: readonly Edge[]): Edge[] => {
	const seen = new Set<string>();
	return edges.filter(({ node }) => !seen.has(node.__ref) && seen.add(node.__ref));
};

/**
 * Messages are sorted newest first, and are never deleted. If a refetched first page overlaps with the existing
 * messages, those around it stay: the user may be reading older ones, and the socket may have delivered newer ones.
 */
export const mergeMessages: FieldMergeFunction<Page | null> = (held, incoming) => {
	if (!held?.edges || !incoming?.edges) return incoming;
	const arrived = refsOf(incoming.edges);
	const isShared = ({ node }: Edge) => arrived.has(node.__ref);
	const first = held.edges.findIndex(isShared);
	if (first < 0) return { ...incoming, edges: unique(incoming.edges) };
	const hasOlder = held.edges.slice(first).some((edge) => !isShared(edge));
	return {
		...incoming,
		edges: unique([...held.edges.slice(0, first), ...incoming.edges, ...held.edges]),
		pageInfo: hasOlder ? held.pageInfo : incoming.pageInfo,
	};
};

/**
 * Conversations are sorted by their newest message, so the changed ones are on the first page. If it reaches down to
 * unchanged ones, the rest of the list stays behind it.
 */
export const mergeConversations: FieldMergeFunction<Page | null> = (held, incoming, { args }) => {
	if (!held?.edges || !incoming?.edges?.length) return incoming;
	const edges = unique(incoming.edges);
	const arrived = refsOf(edges);
	const last = edges.at(-1)?.node.__ref;
	const lastHeld = held.edges.findIndex(({ node }) => node.__ref === last);
	const isJoined =
		lastHeld >= 0 && held.edges.slice(0, lastHeld).every(({ node }) => arrived.has(node.__ref));
	const others = held.edges.filter(({ node }) => !arrived.has(node.__ref));
	// In a search or in the unread list, the older entries may not match any more.
	const isNarrowed = args?.searchTerm || args?.filter?.hasNotification;
	if (isNarrowed || !isJoined || !others.length) return { ...incoming, edges };
	return { ...incoming, edges: [...edges, ...others], pageInfo: held.pageInfo };
};

const isObject = (value: unknown): value is Record<string, unknown> =>
	typeof value === "object" && value !== null && !("__ref" in value);

/** Merges lists and objects without an id part by part, since screens request different fields. */
export function joinInDepth(held: unknown, incoming: unknown): unknown {
	if (Array.isArray(incoming))
		return incoming.map((one, at) => joinInDepth(Array.isArray(held) ? held[at] : undefined, one));
	if (!isObject(held) || !isObject(incoming)) return incoming;
	const joined = Object.entries(incoming).map(([key, value]) => [
		key,
		joinInDepth(held[key], value),
	]);
	return { ...held, ...Object.fromEntries(joined) };
}
