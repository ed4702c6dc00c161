import { useRef } from "react";
import { BehaviorSubject } from "rxjs";
import { useSessionStoreSubscription } from "@/providers/SessionStore";
import { DEFAULT_WEEK_INDEX } from "./constants";

/** How a strip's days are divided into pages. */
export interface Pages {
	/** Returns the first day of the page with this date. */
	getFirstDay: (date: Date) => Date;
	/** The number of days between the first days of two pages. */
	daysPerSet: number;
	/** The number of days on a page. */
	sizePerSet: number;
}

/** A strip's state while it is mounted. It is mutated, and causes no rerender by itself. */
export interface MiniWeekApi {
	/** The first day of the middle page. */
	anchorDate: Date;
	/** The day that the strip shows as selected. Each day subscribes to it. */
	selectedDate: BehaviorSubject<Date>;
	viewableItemIndex: number;
	/** The list has stopped at a page. Before that, it can't be scrolled. */
	canScroll: boolean;
}

export function useMiniWeekApiRef({ getFirstDay }: Pages): MiniWeekApi {
	const { getState } = useSessionStoreSubscription();
	const api = useRef<MiniWeekApi>(undefined);
	if (!api.current) {
		const { selectedDate } = getState();
		api.current = {
			anchorDate: getFirstDay(selectedDate),
			selectedDate: new BehaviorSubject(selectedDate),
			viewableItemIndex: DEFAULT_WEEK_INDEX,
			canScroll: false,
		};
	}
	return api.current;
}
