/*
 * Applies the same checks in the same order as findSearchError, so a changed rule or message has
 * to be changed in both to keep them alike.
 */
import type { NavigationRoutes } from "./capabilities";
import { WORK_LIST_STATUSES } from "./catalogue";

/** Returns why a search isn't possible, if so: it would show an error, or everything. */
export function findSearchFault(
	{ workListOptions }: Pick<NavigationRoutes, "workListOptions">,
	activeList?: string,
	statusFilter?: string,
): string | undefined {
	const available = workListOptions.filter(({ isAvailable }) => isAvailable);
	const list = available.find(({ name }) => name === activeList);
	if (activeList && !workListOptions.some(({ name }) => name === activeList))
		return `Unknown list: ${activeList}. There are: ${available.map(({ name }) => name).join(", ")}`;
	// "JOBS" without the right passes the check above, since workListOptions still names it, and
	// stops here.
	if (activeList && !list)
		return `The user doesn't have permission to view ${activeList.toLowerCase()}.`;
	if (!statusFilter) return undefined;
	if (!list) return "A status filter needs the list that it narrows";
	const statuses = WORK_LIST_STATUSES[list.name];
	// The comparison is exact: for CLIENTS, "isLead" passes, while "lead" gets the message with
	// the three valid statuses.
	if (statuses.includes(statusFilter)) return undefined;
	return `Unknown status filter: ${statusFilter}. This list has: ${statuses.join(", ")}`;
}
