/** A paginated list, as the service returns it. */
export interface Collection {
	__typename?: string;
	nodes?: readonly (Node | null)[] | null;
	edges?: readonly (Edge | null)[] | null;
	pageInfo?: { endCursor?: string | null; hasNextPage?: boolean } | null;
}
interface Node {
	id?: unknown;
}
interface Edge {
	__typename?: string;
	cursor?: string;
	node?: Node | null;
}

/** A copy of `data` with `part` replaced. */
export function replacePart<Data>(data: Data, part: unknown, replacement: unknown): Data {
	if (data === part) return replacement as Data;
	if (typeof data !== "object" || data === null || Array.isArray(data)) return data;
	const entries = Object.entries(data);
	const changed = entries.map(([key, value]) => [key, replacePart(value, part, replacement)]);
	return changed.some(([, value], at) => value !== entries[at]?.[1])
		? Object.fromEntries(changed)
		: data;
}

function joined<Item>(
	first: readonly Item[] | null | undefined,
	next: readonly Item[] | null | undefined,
	idOf: (item: Item) => unknown,
) {
	if (!first || !next) return next ?? first;
	const held = new Set(first.map(idOf));
	return [...first, ...next.filter((item) => idOf(item) === undefined || !held.has(idOf(item)))];
}

/**
 * Appends the next page. If new records have come to the top meanwhile, that page begins with records of the last one;
 * these are added once.
 */
export const withNextPage = (held: Collection, next: Collection): Collection => ({
	...next,
	...((held.nodes || next.nodes) && {
		nodes: joined(held.nodes, next.nodes, (node) => node?.id),
	}),
	...((held.edges || next.edges) && {
		edges: joined(held.edges, next.edges, (edge) => edge?.node?.id),
	}),
});

function put<Item>(items: readonly Item[], item: Item, idOf: (item: Item) => unknown): Item[] {
	const at = items.findIndex((held) => idOf(held) === idOf(item));
	return at < 0 ? [item, ...items] : items.map((held, index) => (index === at ? item : held));
}

/** An edge with the fields of the others. An empty list has no example, but the cache needs every requested field. */
const edgeLike = ({ edges, __typename }: Collection, node: Node): Edge => ({
	...(edges?.[0] ?? { __typename: __typename?.replace(/Connection$/, "Edge"), cursor: "" }),
	node,
});

/** Adds a pushed node to the list: replaces the one with its id, or comes first. */
export const withLiveNode = (held: Collection, node: Node): Collection => ({
	...held,
	...(held.nodes && { nodes: put(held.nodes, node, (one) => one?.id) }),
	...(held.edges && {
		edges: put(held.edges, edgeLike(held, node), (edge) => edge?.node?.id),
	}),
});
