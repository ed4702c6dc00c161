import { useCallback, useMemo, useState } from "react";
import { VisitStatusTypeEnum } from "@/graphql/enums";
import { idsOf } from "@/utils/mergeListChanges";
import type { JobToInvoice, VisitToInvoice } from "./useVisitSelectQuery";

/** At first, all completed visits are selected that cost something. */
function getInitialIds(job: JobToInvoice, visits: readonly VisitToInvoice[]): string[] {
	const dueIds = new Set(idsOf(job.visitsToInvoice.nodes));
	const completedVisits = visits.filter(
		({ visitStatus }) => visitStatus === VisitStatusTypeEnum.COMPLETED,
	);
	// Without line items, a visit is either free or still has to be priced.
	const visitsToBill = completedVisits.filter(
		({ id, lineItems }) => lineItems.nodes.length > 0 || dueIds.has(id),
	);
	return idsOf(visitsToBill);
}

/** The visits that the user selects for an invoice. */
export function useVisitSelection(job: JobToInvoice, visits: readonly VisitToInvoice[]) {
	const [ids, setIds] = useState<readonly string[]>(() => getInitialIds(job, visits));
	const selectedIds = useMemo(() => new Set(ids), [ids]);
	const toggleVisit = useCallback(
		(visit: VisitToInvoice) =>
			setIds((currentIds) =>
				currentIds.includes(visit.id)
					? currentIds.filter((id) => id !== visit.id)
					: [...currentIds, visit.id],
			),
		[],
	);
	return {
		selectedIds,
		/** Without those that a colleague has billed meanwhile. */
		selectedVisits: visits.filter(({ id }) => selectedIds.has(id)),
		toggleVisit,
	};
}
