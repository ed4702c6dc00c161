import { mergeListChanges } from "@/utils/mergeListChanges";

/**
 * If two users save a team at the same moment, the later save overwrites the other one. Returns the team with
 * both changes; undefined if nothing was overwritten, or if the change was undone on purpose.
 */
export function mergeOverwrittenChanges(
	previousIds: readonly string[],
	savedIds: readonly string[],
	currentIds: readonly string[],
): string[] | undefined {
	const changedIds = [...new Set([...previousIds, ...savedIds])].filter(
		(id) => previousIds.includes(id) !== savedIds.includes(id),
	);
	const isOverwritten = changedIds.every(
		(id) => currentIds.includes(id) === previousIds.includes(id),
	);
	const isUndone =
		currentIds.length === previousIds.length && currentIds.every((id) => previousIds.includes(id));
	if (changedIds.length === 0 || !isOverwritten || isUndone) return undefined;
	return mergeListChanges(currentIds, previousIds, savedIds);
}
