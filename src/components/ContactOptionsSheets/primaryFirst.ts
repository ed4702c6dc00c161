/** The others follow as the service lists them. */
export const primaryFirst = <Item extends { primary?: boolean | null }>(
	items: readonly Item[],
): Item[] => [
	...items.filter(({ primary }) => primary),
	...items.filter(({ primary }) => !primary),
];
