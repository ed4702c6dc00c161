/** Keeps the service's order among the others. */
export const primaryFirst = <Item extends { primary?: boolean | null }>(
	items: readonly Item[],
): Item[] => [
	...items.filter(({ primary }) => primary),
	...items.filter(({ primary }) => !primary),
];
