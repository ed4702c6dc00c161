/** The options in random order. */
export function shuffle<Option>(options: readonly Option[]): Option[] {
	const optionsWithSortKeys = options.map((option) => ({ option, sortKey: Math.random() }));
	optionsWithSortKeys.sort((a, b) => a.sortKey - b.sortKey);
	return optionsWithSortKeys.map(({ option }) => option);
}
