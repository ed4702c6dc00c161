import type { FieldValues } from "react-hook-form";
import { getChangesSince } from "@/tessaline";
import { mergeLists } from "./mergeLists";
import { dropPastProposals, getSeenProposals } from "./proposedDates";

/** Only the changes and the values before them. The screen provides the rest anew. */
interface StoredDraft {
	changes: FieldValues;
	before?: FieldValues;
}

/** A note that couldn't be saved is stored as plain values. */
export const readInput = (storedValue: object): StoredDraft =>
	"changes" in storedValue ? (storedValue as StoredDraft) : { changes: storedValue };

/** The copy of a client who is typed into the form. It never counts as a change, but the draft needs it. */
const TYPED_CLIENT = "inlineClient";

/**
 * A cleared field is undefined, which JSON leaves out. It is stored as null, or the restored form would show the
 * default value again.
 */
function storeClearedAsNull(changes: FieldValues, defaults: FieldValues): FieldValues {
	const clearedNames = Object.keys(defaults).filter(
		(name) => name in changes && changes[name] === undefined && defaults[name] !== undefined,
	);
	return { ...changes, ...Object.fromEntries(clearedNames.map((name) => [name, null])) };
}

/** What to store of a form's values, if it began with `defaults`. */
export function createDraft(values: FieldValues, defaults: FieldValues = {}): StoredDraft {
	const typedValues = storeClearedAsNull(getChangesSince(defaults, values), defaults);
	if (values[TYPED_CLIENT]) typedValues[TYPED_CLIENT] = values[TYPED_CLIENT];
	const hasInput = Object.keys(typedValues).length > 0;
	const changes = hasInput ? { ...getSeenProposals(values), ...typedValues } : {};
	const before = Object.keys(changes).map((name) => [name, defaults[name]]);
	return { changes, before: Object.fromEntries(before) };
}

/** The values of a restored form, and those with which its changed fields began. */
export function restoreDraft(storedValue: object, defaults: FieldValues) {
	const { changes, before = {} } = readInput(storedValue);
	dropPastProposals(changes, before, defaults);
	const values: FieldValues = { ...defaults, ...changes };
	for (const [name, merge] of Object.entries(mergeLists)) {
		const currentList = defaults[name];
		// Offline the list may still be missing. It is merged once it has loaded.
		if (!changes[name] || !currentList?.length) continue;
		values[name] = merge(changes[name], before[name], currentList);
		delete before[name];
	}
	return { values, before, hasChanges: Object.keys(changes).length > 0 };
}
