/** For names that were typed in any way: "mARY-ann o'NEIL" becomes "Mary-ann O'neil". */
export const titleCase = (text: string): string =>
	text
		.toLowerCase()
		.split(" ")
		.map((word) => word.charAt(0).toUpperCase() + word.slice(1))
		.join(" ");
