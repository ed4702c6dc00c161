import { byTime, type ScheduleCard } from "../Schedule/scheduleCards";

/**
 * The signed-in person's next visit of today, and whether he has done one before it; none while somebody is at work on one
 * of his visits.
 */
export function getVisitToShow(
	cards: readonly ScheduleCard[],
): { id: string; isNext: boolean } | undefined {
	const own = cards.filter(({ typename, isMine }) => typename === "visit" && isMine).sort(byTime);
	if (own.some(({ hasRunningTimer }) => hasRunningTimer)) return;
	const at = own.findIndex(({ isComplete }) => !isComplete);
	const visit = own[at];
	return visit && { id: visit.id, isNext: at > 0 };
}
