import { differenceInMinutes } from "date-fns";

export interface SortableScheduleItem {
	allDay?: boolean;
	startAtDate: Date;
	/** The item's position among the day's work, as set by a user. */
	overrideOrder?: number | null;
	/** The item's position on the day's route. */
	property?: { routingOrder?: number | null } | null;
	title?: string | null;
}

const collator = new Intl.Collator();

/** Numbers come before missing ones. */
function byNumber(a: number | null | undefined, b: number | null | undefined): number {
	if (a == null && b == null) return 0;
	if (a == null) return 1;
	return b == null ? -1 : a - b;
}

/** Timed work is sorted by its start. If one of the two has no time: by set position, route and title. */
export function sortScheduleItems(a: SortableScheduleItem, b: SortableScheduleItem): number {
	if (!a.allDay && !b.allDay) return differenceInMinutes(a.startAtDate, b.startAtDate);
	return (
		byNumber(a.overrideOrder, b.overrideOrder) ||
		byNumber(a.property?.routingOrder || null, b.property?.routingOrder || null) ||
		collator.compare(a.title ?? "", b.title ?? "")
	);
}
