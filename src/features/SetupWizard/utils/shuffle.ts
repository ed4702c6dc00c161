/** The options in random order. */
export const shuffle = <Option>(options: readonly Option[]): Option[] =>
	options
		.map((option) => ({ option, place: Math.random() }))
		.sort((one, other) => one.place - other.place)
		.map(({ option }) => option);
