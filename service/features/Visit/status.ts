import { dayOf } from "../../core/dates";
import type { Row } from "../../core/types";

export function visitStatus(visit: Row, now: Date) {
	if (visit.isComplete) return "COMPLETED";
	if (!visit.startAt) return "UNSCHEDULED";
	const today = dayOf(now);
	if ((visit.endAt ?? visit.startAt) < today.start) return "LATE";
	if (visit.startAt >= today.end) return "UPCOMING";
	const currentTime = now.toISOString();
	const isActive = !visit.allDay && visit.startAt <= currentTime && currentTime <= visit.endAt;
	return isActive ? "ACTIVE" : "TODAY";
}

/** Whether the visit's time is over although nobody has completed it, also if it was earlier today. */
export function isPast(visit: Row, now: Date): boolean {
	const status = visitStatus(visit, now);
	return status === "LATE" || (status === "TODAY" && visit.endAt < now.toISOString());
}
