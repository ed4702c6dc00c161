import { compareByTime, findNextOpenCard } from "../Schedule/cardOrder";
import type { ScheduleCard } from "../Schedule/scheduleCards";

/**
 * The visit that the card's button opens, and the button's label. A visit on which a timer runs comes first: the
 * user's (`ownRunningVisit`), or a colleague's on a visit that they share today.
 */
export function getVisitToShow(
	cards: readonly ScheduleCard[],
	now: Date,
	ownRunningVisit?: { id: string; isComplete: boolean } | null,
) {
	const visits = cards
		.filter(({ typename, isMine }) => typename === "visit" && isMine)
		.sort(compareByTime);
	const startedVisit =
		ownRunningVisit ?? visits.find((visit) => visit.hasRunningTimer && !visit.isComplete);
	const visit = startedVisit ?? findNextOpenCard(visits, now);
	if (!visit || visit.isComplete) return;
	if (startedVisit) return { id: visit.id, label: "completeVisit" } as const;
	const hasCompletedVisit = visits.some(({ isComplete }) => isComplete);
	const label = hasCompletedVisit ? "viewNextVisit" : "viewFirstVisit";
	return { id: visit.id, label } as const;
}
