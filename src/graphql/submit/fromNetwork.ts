/** Options of a query whose answer isn't shared with an earlier request, since that may predate the last change. */
export const fromNetwork = {
	fetchPolicy: "network-only",
	context: { queryDeduplication: false },
} as const;
