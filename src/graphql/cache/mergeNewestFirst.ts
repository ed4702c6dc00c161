import type { FieldMergeFunction, Reference } from "@apollo/client";

interface Page {
	nodes: readonly Reference[];
	pageInfo: { hasNextPage: boolean };
}

/** Merges the pages of a list sorted newest first. A refetched first page keeps the pages behind it. */
export const mergeNewestFirst: FieldMergeFunction<Page | null> = (held, incoming, { args }) => {
	if (!held || !incoming) return incoming;
	const isIn =
		(nodes: readonly Reference[]) =>
		({ __ref }: Reference) =>
			nodes.some((node) => node.__ref === __ref);
	if (args?.after) {
		const next = incoming.nodes.filter((node) => !isIn(held.nodes)(node));
		return { ...incoming, nodes: [...held.nodes, ...next] };
	}
	// Without an overlap, records between the pages may be missing, so the old pages are dropped.
	const lastCommon = held.nodes.findLastIndex(isIn(incoming.nodes));
	const behind = lastCommon < 0 ? [] : held.nodes.slice(lastCommon + 1);
	if (!behind.length || !incoming.pageInfo.hasNextPage) return incoming;
	return { ...incoming, nodes: [...incoming.nodes, ...behind], pageInfo: held.pageInfo };
};
