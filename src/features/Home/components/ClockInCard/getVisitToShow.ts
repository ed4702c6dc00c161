import { byTime, type ScheduleCard } from "../Schedule/scheduleCards";

/**
 * The signed-in user's next visit today, and whether an earlier one is done; none while a timer runs on one of the
 * user's visits.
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
