import { changeList } from "@/utils/changeList";

/**
 * Of two who save a team at the same moment neither sees the other's. Answers the team with both changes, or
 * nothing where all is as it is meant: whoever has taken back less than all of it, or nothing else, knew of it.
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
		? changeList(now, before, saved)
		: undefined;
}
