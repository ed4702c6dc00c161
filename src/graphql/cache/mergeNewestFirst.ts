import type { FieldMergeFunction, Reference } from "@apollo/client";

interface Page {
	nodes: readonly Reference[];
	pageInfo: { hasNextPage: boolean };
}

/** Merges the pages of a list sorted newest first. A refetched first page keeps the pages behind it. */
export const mergeNewestFirst: FieldMergeFunction<Page | null> = (existing, incoming, { args }) => {
	if (!existing || !incoming) return incoming;
	const isIn =
		(nodes: readonly Reference[]) =>
		({ __ref }: Reference) =>
			nodes.some((node) => node.__ref === __ref);
	if (args?.after) {
		const newNodes = incoming.nodes.filter((node) => !isIn(existing.nodes)(node));
		return { ...incoming, nodes: [...existing.nodes, ...newNodes] };
	}
	// Without an overlap, records between the pages may be missing, so the old pages are dropped.
	const lastCommon = existing.nodes.findLastIndex(isIn(incoming.nodes));
	const olderNodes = lastCommon < 0 ? [] : existing.nodes.slice(lastCommon + 1);
	if (!olderNodes.length || !incoming.pageInfo.hasNextPage) return incoming;
	return { ...incoming, nodes: [...incoming.nodes, ...olderNodes], pageInfo: existing.pageInfo };
};
