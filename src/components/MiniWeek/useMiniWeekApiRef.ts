import { useRef } from "react";
import { BehaviorSubject } from "rxjs";
import { useSessionStoreSubscription } from "@/providers/SessionStore";
import { DEFAULT_WEEK_INDEX } from "./constants";

/** How the days of a strip are laid out on its pages. */
export interface Pages {
	/** The day that the page of a date begins with. */
	getFirstDay: (date: Date) => Date;
	/** How many days lie between the first days of two pages. */
	daysPerSet: number;
	/** How many days a page shows. */
	sizePerSet: number;
}

/** What a strip keeps for as long as it stands. It changes in place and draws nothing by itself. */
export interface MiniWeekApi {
	/** The first day of the page in the middle. */
	anchorDate: Date;
	/** The day that the strip shows as chosen; each day draws itself again when that concerns it. */
	selectedDate: BehaviorSubject<Date>;
	viewableItemIndex: number;
	/** The list has come to rest on a page: until then it can't be scrolled. */
	isInSight: boolean;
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
			isInSight: false,
		};
	}
	return api.current;
}
