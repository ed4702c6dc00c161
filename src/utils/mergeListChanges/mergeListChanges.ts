/**
 * Merges a user's change into a list that the service only accepts whole. Applies what was added and removed between
 * `before` and `after` to `newest`, so that other users' changes stay.
 */
export function mergeListChanges(
	newest: readonly string[],
	before: readonly string[],
	after: readonly string[],
): string[] {
	const remaining = newest.filter((id) => after.includes(id) || !before.includes(id));
	const added = after.filter((id) => !before.includes(id) && !newest.includes(id));
	return [...remaining, ...added];
}

/**
 * The same for a team. If two users have each removed somebody else, nobody would be left, and the work would be on no
 * schedule: then the team is the one that the user has chosen.
 */
export function mergeTeamChanges(
	newest: readonly string[],
	before: readonly string[],
	after: readonly string[],
): string[] {
	const team = mergeListChanges(newest, before, after);
	return team.length > 0 ? team : [...after];
}

/** Sorts the items that `order` names into that order. All other items keep their positions. */
export function applyOrder(list: readonly string[], order: readonly string[]): string[] {
	const orderedIds = order.filter((id) => list.includes(id));
	return list.map((id) => (order.includes(id) ? (orderedIds.shift() ?? id) : id));
}

export const idsOf = (list: readonly { id: string }[] = []): string[] => list.map(({ id }) => id);
