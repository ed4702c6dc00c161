/** The same options in any order, each as likely as the others. */
export const shuffle = <Option>(options: readonly Option[]): Option[] =>
	options
		.map((option) => ({ option, place: Math.random() }))
		.sort((one, other) => one.place - other.place)
		.map(({ option }) => option);
