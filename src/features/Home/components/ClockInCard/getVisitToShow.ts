import { byTime, nextOpenCard, type ScheduleCard } from "../Schedule/scheduleCards";

/**
 * The visit that the card's button opens, and the button's label. A visit on which a timer runs comes first: the
 * user's (`own`), or a colleague's on a visit that they share today.
 */
export function getVisitToShow(
	cards: readonly ScheduleCard[],
	now: Date,
	own?: { id: string; isComplete: boolean } | null,
) {
	const visits = cards
		.filter(({ typename, isMine }) => typename === "visit" && isMine)
		.sort(byTime);
	const running = own ?? visits.find((visit) => visit.hasRunningTimer && !visit.isComplete);
	const visit = running ?? nextOpenCard(visits, now);
	if (!visit || visit.isComplete) return;
	const hasDoneOne = visits.some(({ isComplete }) => isComplete);
	const label = running ? "completeVisit" : hasDoneOne ? "viewNextVisit" : "viewFirstVisit";
	return { id: visit.id, label } as const;
}
