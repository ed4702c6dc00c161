import type { FieldMergeFunction, Reference } from "@apollo/client";

interface Page {
	nodes: readonly Reference[];
	pageInfo: { hasNextPage: boolean };
}

/**
 * A list that one leafs through, newest first, is held as a whole: a page goes behind those before it, and
 * the first page, fetched anew, leaves those behind it where they are.
 */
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
	// Where nothing is in both, too much has come meanwhile to know what lies between them.
	const lastCommon = held.nodes.findLastIndex(isIn(incoming.nodes));
	const behind = lastCommon < 0 ? [] : held.nodes.slice(lastCommon + 1);
	if (!behind.length || !incoming.pageInfo.hasNextPage) return incoming;
	return { ...incoming, nodes: [...incoming.nodes, ...behind], pageInfo: held.pageInfo };
};
