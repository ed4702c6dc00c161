/**
 * Merges a change into a list that the service only accepts whole, such as a team. Applies what was added and removed
 * between `before` and `after` to `newest`, so that other users' changes stay.
 */
export const mergeListChanges = (
	newest: readonly string[],
	before: readonly string[],
	after: readonly string[],
): string[] => [
	...newest.filter((id) => after.includes(id) || !before.includes(id)),
	...after.filter((id) => !before.includes(id) && !newest.includes(id)),
];

/**
 * The same for a team. If two users have each removed somebody else, nobody would be left, and the work would be on no
 * schedule: then the team is the one that the user saw.
 */
export function mergeTeamChanges(...lists: Parameters<typeof mergeListChanges>): string[] {
	const team = mergeListChanges(...lists);
	return team.length ? team : [...lists[2]];
}

/** Sorts the items that `order` names into that order. All other items keep their positions. */
export function applyOrder(list: readonly string[], order: readonly string[]): string[] {
	const named = order.filter((id) => list.includes(id));
	return list.map((id) => (order.includes(id) ? (named.shift() ?? id) : id));
}

export const idsOf = (list: readonly { id: string }[] = []): string[] => list.map(({ id }) => id);
