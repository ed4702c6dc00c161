import { ALL_VISITS_STATUS, ORDERED_VISIT_STATUSES } from "@/components/VisitStatusChips";
import { compareStartDates } from "@/features/Job/forScreens";
import type { VisitToInvoice } from "./useVisitSelectQuery";

const orderedStatuses: readonly string[] = ORDERED_VISIT_STATUSES.filter(
	(status) => status !== ALL_VISITS_STATUS,
);
const statusRankOf = ({ visitStatus }: VisitToInvoice) => orderedStatuses.indexOf(visitStatus);

/** Sorts due and completed visits first, and those of a status by date. The invoice lists them in this order. */
export const sortVisits = (visits: readonly VisitToInvoice[]): VisitToInvoice[] =>
	[...visits].sort(
		(one, other) => statusRankOf(one) - statusRankOf(other) || compareStartDates(one, other),
	);
