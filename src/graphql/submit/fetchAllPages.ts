export interface Page<Node> {
	nodes: readonly Node[];
	pageInfo: { hasNextPage: boolean; endCursor?: string | null };
}

/**
 * Reads all pages of a list, or as many as `isEnough` needs. The service decides how many records a page
 * holds, so lists that are copied, summed or searched must be read like this.
 */
export async function fetchAllPages<Node>(
	pageAfter: (cursor: string | undefined) => Promise<Page<Node>>,
	isEnough: (fetchedNodes: readonly Node[]) => boolean = () => false,
): Promise<Node[]> {
	const fetchedNodes: Node[] = [];
	let cursor: string | undefined;
	for (;;) {
		const { nodes, pageInfo } = await pageAfter(cursor);
		fetchedNodes.push(...nodes);
		if (!pageInfo.hasNextPage || isEnough(fetchedNodes)) return fetchedNodes;
		if (!pageInfo.endCursor || pageInfo.endCursor === cursor)
			throw new Error("The service's list has no end");
		cursor = pageInfo.endCursor;
	}
}
