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
	/** Uses each entry only once, since two may have the same text. */
	function takeIdOf(text: string | undefined): string | undefined {
		const entry = unusedEntries.find((unusedEntry) => unusedEntry.text === text);
		if (!entry) return undefined;
		unusedEntries.splice(unusedEntries.indexOf(entry), 1);
		return entry.id;
	}
	const exactMatchIds = typedTexts.map(takeIdOf);
	return exactMatchIds.map((id, index) => id ?? takeIdOf(sentTexts[index]));
}
