interface SavedEntry {
	id: string;
	text: string;
}

/**
 * Finds the saved id of each typed number or address, even if it was corrected since it was sent: the saved one that
 * reads the same, else the one sent in its place. Undefined for a new one.
 */
export function findSavedIds(
	typedTexts: readonly string[],
	sentTexts: readonly string[],
	savedEntries: readonly SavedEntry[],
): (string | undefined)[] {
	const unusedEntries = [...savedEntries];
	const takeIdOf = (text: string | undefined) => {
		const index = unusedEntries.findIndex((one) => one.text === text);
		return index < 0 ? undefined : unusedEntries.splice(index, 1)[0]?.id;
	};
	const exactMatchIds = typedTexts.map(takeIdOf);
	return exactMatchIds.map((id, at) => id ?? takeIdOf(sentTexts[at]));
}
