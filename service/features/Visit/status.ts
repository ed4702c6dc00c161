import { dayOf } from "../../core/dates";
import type { Row } from "../../core/types";

export function visitStatus(visit: Row, now: Date) {
	if (visit.isComplete) return "COMPLETED";
	if (!visit.startAt) return "UNSCHEDULED";
	const today = dayOf(now);
	if ((visit.endAt ?? visit.startAt) < today.start) return "LATE";
	if (visit.startAt >= today.end) return "UPCOMING";
	const time = now.toISOString();
	return !visit.allDay && visit.startAt <= time && time <= visit.endAt ? "ACTIVE" : "TODAY";
}

/** Whether the visit's time is over although nobody has completed it, also if it was earlier today. */
export const isPast = (visit: Row, now: Date): boolean =>
	visitStatus(visit, now) === "LATE" ||
	(visitStatus(visit, now) === "TODAY" && visit.endAt < now.toISOString());
