import type { NavigationRoutes } from "./capabilities";
import { WORK_LIST_STATUSES } from "./catalogue";

/** Why the search can't show what the model asks for: it would show an error, or everything. */
export function findSearchFault(
	{ workListOptions }: Pick<NavigationRoutes, "workListOptions">,
	activeList?: string,
	statusFilter?: string,
): string | undefined {
	const list = workListOptions.find(({ isAvailable, name }) => isAvailable && name === activeList);
	if (activeList && !list)
		return `The user doesn't have permission to view ${activeList.toLowerCase()}.`;
	if (!statusFilter) return undefined;
	if (!list) return "A status filter needs the list that it narrows";
	const statuses = WORK_LIST_STATUSES[list.name];
	if (statuses.includes(statusFilter)) return undefined;
	return `Unknown status filter: ${statusFilter}. This list has: ${statuses.join(", ")}`;
}
