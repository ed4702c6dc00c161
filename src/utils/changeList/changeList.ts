/**
 * For a list that the service takes whole, such as a team: what was added and taken off here, done to the list
 * as it is by now. What somebody else has added or taken off meanwhile stays so.
 */
export const changeList = (
	newest: readonly string[],
	before: readonly string[],
	after: readonly string[],
): string[] => [
	...newest.filter((id) => after.includes(id) || !before.includes(id)),
	...after.filter((id) => !before.includes(id) && !newest.includes(id)),
];

/** The same list, where those that `order` names stand as they do there: the others keep their places. */
export function inOrderOf(list: readonly string[], order: readonly string[]): string[] {
	const named = order.filter((id) => list.includes(id));
	return list.map((id) => (order.includes(id) ? (named.shift() ?? id) : id));
}

export const idsOf = (list: readonly { id: string }[] = []): string[] => list.map(({ id }) => id);
