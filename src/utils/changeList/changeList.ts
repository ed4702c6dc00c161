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
