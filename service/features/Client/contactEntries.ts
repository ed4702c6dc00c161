import type { Fields, Row } from "../../core/types";

/** Phone numbers or e-mail addresses as they are stored: with "Main" for the description "MAIN". */
export const withReadableDescriptions = (entries: Fields[] | null | undefined): Fields[] =>
	(entries ?? []).map((entry) => ({
		...entry,
		description: entry.description?.replace(/\B\w+/g, (letters: string) => letters.toLowerCase()),
	}));

interface EntryChanges {
	toEdit?: Fields[] | null;
	toAdd?: Fields[] | null;
}

/** A client's phone numbers or e-mail addresses after an edit. At most one of them is the default. */
export function editEntries(entriesBefore: Row[], { toEdit, toAdd }: EntryChanges): Fields[] {
	const edits = withReadableDescriptions(toEdit);
	for (const { id } of edits)
		if (!entriesBefore.some((entry) => entry.id === id)) throw new Error("There is no such entry");
	const editedEntries = entriesBefore.map((entry) => ({
		...entry,
		...edits.find(({ id }) => id === entry.id),
	}));
	const entries: Fields[] = [...editedEntries, ...withReadableDescriptions(toAdd)];
	const defaultEntry = entries.findLast(({ primary }) => primary);
	return entries.map((entry) => ({ ...entry, primary: entry === defaultEntry }));
}
