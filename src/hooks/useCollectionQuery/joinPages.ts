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

export const countRows = (list: Collection | null | undefined): number =>
	(list?.nodes ?? list?.edges)?.length ?? 0;

/** A copy of `data` in which `part` is replaced, at whatever depth it is. */
export function replacePart<Data>(data: Data, part: unknown, replacement: unknown): Data {
	if (data === part) return replacement as Data;
	if (typeof data !== "object" || data === null || Array.isArray(data)) return data;
	const entries = Object.entries(data);
	const newEntries = entries.map(([key, value]) => [key, replacePart(value, part, replacement)]);
	const isChanged = newEntries.some(([, value], index) => value !== entries[index]?.[1]);
	return isChanged ? Object.fromEntries(newEntries) : data;
}

function appendNewItems<Item>(
	items: readonly Item[] | null | undefined,
	nextItems: readonly Item[] | null | undefined,
	idOf: (item: Item) => unknown,
) {
	if (!items || !nextItems) return nextItems ?? items;
	const listedIds = new Set(items.map(idOf));
	const isNew = (item: Item) => idOf(item) === undefined || !listedIds.has(idOf(item));
	return [...items, ...nextItems.filter(isNew)];
}

/**
 * Appends the next page. If new records have come to the top meanwhile, that page begins with records of the last one;
 * these are added once.
 */
export function withNextPage(list: Collection, nextPage: Collection): Collection {
	const longerList: Collection = { ...nextPage };
	if (list.nodes || nextPage.nodes)
		longerList.nodes = appendNewItems(list.nodes, nextPage.nodes, (node) => node?.id);
	if (list.edges || nextPage.edges)
		longerList.edges = appendNewItems(list.edges, nextPage.edges, (edge) => edge?.node?.id);
	return longerList;
}

function replaceOrPrepend<Item>(
	items: readonly Item[],
	newItem: Item,
	idOf: (item: Item) => unknown,
): Item[] {
	const isReplaced = (item: Item) => idOf(item) === idOf(newItem);
	const replacedIndex = items.findIndex(isReplaced);
	if (replacedIndex < 0) return [newItem, ...items];
	return items.map((item, index) => (index === replacedIndex ? newItem : item));
}

/** An edge with the fields of the others. An empty list has no example, but the cache needs every requested field. */
function createEdge({ edges, __typename }: Collection, node: Node): Edge {
	const exampleEdge = edges?.[0];
	if (exampleEdge) return { ...exampleEdge, node };
	return { __typename: __typename?.replace(/Connection$/, "Edge"), cursor: "", node };
}

/** Adds a pushed node to the list: replaces the one with its id, or comes first. */
export function withLiveNode(list: Collection, node: Node): Collection {
	const newList: Collection = { ...list };
	if (list.nodes) newList.nodes = replaceOrPrepend(list.nodes, node, (item) => item?.id);
	if (list.edges) {
		const edge = createEdge(list, node);
		newList.edges = replaceOrPrepend(list.edges, edge, (item) => item?.node?.id);
	}
	return newList;
}
