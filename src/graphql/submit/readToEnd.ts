export interface Page<Node> {
	nodes: readonly Node[];
	pageInfo: { hasNextPage: boolean; endCursor?: string | null };
}

/**
 * All of a list, or its beginning until `isEnough`. How many records a page holds is the service's choice, so
 * whatever is copied, summed or searched is read like this.
 */
export async function readToEnd<Node>(
	pageAfter: (cursor: string | undefined) => Promise<Page<Node>>,
	isEnough: (read: readonly Node[]) => boolean = () => false,
): Promise<Node[]> {
	const read: Node[] = [];
	let cursor: string | undefined;
	for (;;) {
		const { nodes, pageInfo } = await pageAfter(cursor);
		read.push(...nodes);
		if (!pageInfo.hasNextPage || isEnough(read)) return read;
		if (!pageInfo.endCursor || pageInfo.endCursor === cursor)
			throw new Error("The service's list has no end");
		cursor = pageInfo.endCursor;
	}
}
