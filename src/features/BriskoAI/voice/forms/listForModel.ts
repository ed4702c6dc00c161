/** The limit for each list, so that all lists together fit into one message to the model. */
const MAX_LIST_LENGTH = 8000;

/** A list as JSON. Items that don't fit are left out whole; `listedCount` is the number of those included. */
export function listForModel(
	items: readonly object[],
	{ indentation = 2 } = {},
): { text: string; listedCount: number } {
	let usedLength = 0;
	const listedItems = items.filter((item) => {
		const length = JSON.stringify([item], null, indentation).length;
		if (usedLength + length > MAX_LIST_LENGTH) return false;
		usedLength += length;
		return true;
	});
	return { text: JSON.stringify(listedItems, null, indentation), listedCount: listedItems.length };
}
