import { differenceInMinutes } from "date-fns";

export interface SortableScheduleItem {
	allDay?: boolean;
	startAtDate: Date;
	/** The place that somebody has given it among the day's work. */
	overrideOrder?: number | null;
	/** The place on the day's route. */
	property?: { routingOrder?: number | null } | null;
	title?: string | null;
}

const collator = new Intl.Collator();

/** What has a number comes before what has none. */
function byNumber(a: number | null | undefined, b: number | null | undefined): number {
	if (a == null && b == null) return 0;
	if (a == null) return 1;
	return b == null ? -1 : a - b;
}

/** Timed work by its start; with something among it that has no time, by place, route and title. */
export function sortScheduleItems(a: SortableScheduleItem, b: SortableScheduleItem): number {
	if (!a.allDay && !b.allDay) return differenceInMinutes(a.startAtDate, b.startAtDate);
	return (
		byNumber(a.overrideOrder, b.overrideOrder) ||
		byNumber(a.property?.routingOrder || null, b.property?.routingOrder || null) ||
		collator.compare(a.title ?? "", b.title ?? "")
	);
}
