import { mergeListChanges } from "@/utils/mergeListChanges";

/**
 * If two users save a team at the same moment, the later save overwrites the other one. Returns the team with
 * both changes; undefined if nothing was overwritten, or if the change was undone on purpose.
 */
export function restoreTicks(
	before: readonly string[],
	saved: readonly string[],
	now: readonly string[],
): string[] | undefined {
	const changed = [...new Set([...before, ...saved])].filter(
		(id) => before.includes(id) !== saved.includes(id),
	);
	const isOverwritten = changed.every((id) => now.includes(id) === before.includes(id));
	const isTakenBack = now.length === before.length && now.every((id) => before.includes(id));
	return changed.length && isOverwritten && !isTakenBack
		? mergeListChanges(now, before, saved)
		: undefined;
}
