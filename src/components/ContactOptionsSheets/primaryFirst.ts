/** Primary entries first; the others keep the service's order. */
export const primaryFirst = <Item extends { primary?: boolean | null }>(
	items: readonly Item[],
): Item[] => [
	...items.filter(({ primary }) => primary),
	...items.filter(({ primary }) => !primary),
];
