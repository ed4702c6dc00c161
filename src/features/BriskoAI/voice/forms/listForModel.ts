/** The limit for each list, so that all lists together fit into one message to the model. */
const MOST_LETTERS = 8000;

/** A list as JSON. Items that don't fit are left out whole; `shown` is the number of those included. */
export function listForModel(
	items: readonly object[],
	indentation = 2,
): { text: string; shown: number } {
	let letters = 0;
	const shown = items.filter((item) => {
		const length = JSON.stringify([item], null, indentation).length;
		if (letters + length > MOST_LETTERS) return false;
		letters += length;
		return true;
	});
	return { text: JSON.stringify(shown, null, indentation), shown: shown.length };
}
