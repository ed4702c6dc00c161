import { byTime, type ScheduleCard } from "../Schedule/scheduleCards";

/** The signed-in person's next visit of today, and whether he has done one before it. */
export function getVisitToShow(
	cards: readonly ScheduleCard[],
): { id: string; isNext: boolean } | undefined {
	const own = cards.filter(({ typename, isMine }) => typename === "visit" && isMine).sort(byTime);
	const at = own.findIndex(({ isComplete }) => !isComplete);
	const visit = own[at];
	return visit && { id: visit.id, isNext: at > 0 };
}
