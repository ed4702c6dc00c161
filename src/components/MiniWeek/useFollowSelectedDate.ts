import { addDays, differenceInCalendarDays, isSameDay } from "date-fns";
import { type RefObject, useEffect, useState } from "react";
import type { FlatList } from "react-native";
import { useSessionStoreSubscription } from "@/providers/SessionStore";
import { DEFAULT_WEEK_INDEX, MAX_WEEKS } from "./constants";
import type { MiniWeekApi, Pages } from "./useMiniWeekApiRef";

export type PagesRef = RefObject<FlatList<number> | null>;

/** The page that holds a day. By the calendar: the week in which the clocks change isn't as long. */
function pageOf({ anchorDate }: MiniWeekApi, pages: Pages, date: Date): number {
	const days = differenceInCalendarDays(pages.getFirstDay(date), anchorDate);
	const page = DEFAULT_WEEK_INDEX + Math.trunc(days / pages.daysPerSet);
	return Math.min(MAX_WEEKS - 1, Math.max(0, page));
}

/** Scrolls to the day that was chosen anywhere. */
export function useScrollToSelectedDate(api: MiniWeekApi, pages: Pages, list: PagesRef): void {
	const { subscribe, getState } = useSessionStoreSubscription();
	useEffect(
		() =>
			subscribe(() => {
				const { selectedDate } = getState();
				api.selectedDate.next(selectedDate);
				list.current?.scrollToIndex({ index: pageOf(api, pages, selectedDate), animated: true });
			}),
		[subscribe, getState, api, pages, list],
	);
}

/** Begins the shown page anew with the day that was chosen elsewhere; returns the day of the middle page. */
export function useAnchorToSelectedDate(api: MiniWeekApi, { daysPerSet }: Pages): Date {
	const { subscribe, getState } = useSessionStoreSubscription();
	const [anchor, setAnchor] = useState(api.anchorDate);
	useEffect(
		() =>
			subscribe(() => {
				const { selectedDate } = getState();
				if (isSameDay(selectedDate, api.selectedDate.value)) return;
				api.selectedDate.next(selectedDate);
				const pagesAhead = DEFAULT_WEEK_INDEX - api.viewableItemIndex;
				api.anchorDate = addDays(selectedDate, pagesAhead * daysPerSet);
				setAnchor(api.anchorDate);
			}),
		[subscribe, getState, api, daysPerSet],
	);
	return anchor;
}
