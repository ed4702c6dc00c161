/*
 * Checks a search in a fixed order: unknown list, forbidden list, then the status filter.
 * Undefined means that nothing stands against it.
 */
import type { NavigationRoutes } from "./capabilities";
import { WORK_LIST_STATUSES } from "./catalogue";

/** Returns why a search isn't possible, if so: it would show an error, or everything. */
export function findSearchError(
	{ workListOptions }: Pick<NavigationRoutes, "workListOptions">,
	activeList?: string,
	statusFilter?: string,
): string | undefined {
	const availableLists = workListOptions.filter(({ isAvailable }) => isAvailable);
	// Stays undefined both without activeList and for a list that isn't available; the checks
	// below tell these cases apart.
	const list = availableLists.find(({ name }) => name === activeList);
	if (activeList && !workListOptions.some(({ name }) => name === activeList))
		return `Unknown list: ${activeList}. There are: ${availableLists.map(({ name }) => name).join(", ")}`;
	if (activeList && !list)
		return `The user doesn't have permission to view ${activeList.toLowerCase()}.`;
	if (!statusFilter) return undefined;
	// Reached only without activeList. With neither list nor filter, the search has already
	// passed.
	if (!list) return "A status filter needs the list that it narrows";
	const statuses = WORK_LIST_STATUSES[list.name];
	if (statuses.includes(statusFilter)) return undefined;
	return `Unknown status filter: ${statusFilter}. This list has: ${statuses.join(", ")}`;
}
