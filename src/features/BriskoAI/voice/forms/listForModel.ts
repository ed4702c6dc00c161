/** Of each list, so that all of them together still fit into one message to the model. */
const MOST_LETTERS = 8000;

/** A list as JSON. What doesn't fit is left out whole; `shown` says how much is there. */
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
