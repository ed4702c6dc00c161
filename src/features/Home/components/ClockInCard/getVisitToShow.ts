import { byTime, type ScheduleCard } from "../Schedule/scheduleCards";

/**
 * The visit that the card's button opens, and the button's label. A visit on which a timer runs comes first: the
 * user's (`own`), or a colleague's on a visit that they share today.
 */
export function getVisitToShow(
	cards: readonly ScheduleCard[],
	own?: { id: string; isComplete: boolean } | null,
) {
	const visits = cards
		.filter(({ typename, isMine }) => typename === "visit" && isMine)
		.sort(byTime);
	const isOpen = ({ isComplete }: { isComplete: boolean }) => !isComplete;
	const running = own ?? visits.find((visit) => visit.hasRunningTimer && isOpen(visit));
	const visit = running ?? visits.find(isOpen);
	if (!visit || visit.isComplete) return;
	const isFirst = visit === visits[0];
	const label = running ? "completeVisit" : isFirst ? "viewFirstVisit" : "viewNextVisit";
	return { id: visit.id, label } as const;
}
