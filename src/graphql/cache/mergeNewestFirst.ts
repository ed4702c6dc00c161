import type { FieldMergeFunction, Reference } from "@apollo/client";

interface Page {
	nodes: readonly Reference[];
	pageInfo: { hasNextPage: boolean };
}

const refsOf = (nodes: readonly Reference[]) => new Set(nodes.map(({ __ref }) => __ref));

/** Merges the pages of a list sorted newest first. A refetched first page keeps the pages behind it. */
export const mergeNewestFirst: FieldMergeFunction<Page | null> = (existing, incoming, { args }) => {
	if (!existing || !incoming) return incoming;
	if (args?.after) {
		const existingRefs = refsOf(existing.nodes);
		const newNodes = incoming.nodes.filter(({ __ref }) => !existingRefs.has(__ref));
		return { ...incoming, nodes: [...existing.nodes, ...newNodes] };
	}
	// Without an overlap, records between the pages may be missing, so the old pages are dropped.
	const incomingRefs = refsOf(incoming.nodes);
	const lastCommon = existing.nodes.findLastIndex(({ __ref }) => incomingRefs.has(__ref));
	const olderNodes = lastCommon < 0 ? [] : existing.nodes.slice(lastCommon + 1);
	if (!olderNodes.length || !incoming.pageInfo.hasNextPage) return incoming;
	return { ...incoming, nodes: [...incoming.nodes, ...olderNodes], pageInfo: existing.pageInfo };
};
