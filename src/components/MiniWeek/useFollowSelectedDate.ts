import { addDays, differenceInCalendarDays, isSameDay } from "date-fns";
import { type RefObject, useCallback, useEffect, useState } from "react";
import type { FlatList } from "react-native";
import { useSessionStoreSubscription } from "@/providers/SessionStore";
import { DEFAULT_WEEK_INDEX, MAX_WEEKS } from "./constants";
import type { MiniWeekApi, Pages } from "./useMiniWeekApiRef";

export type PagesRef = RefObject<FlatList<number> | null>;

/** So many pages are drawn to either side of the shown one. */
const PAGES_AHEAD = 4;

/** The page that holds a day. By the calendar: the week in which the clocks change isn't as long. */
function pageOf({ anchorDate }: MiniWeekApi, pages: Pages, date: Date): number {
	const days = differenceInCalendarDays(pages.getFirstDay(date), anchorDate);
	return DEFAULT_WEEK_INDEX + Math.trunc(days / pages.daysPerSet);
}

/** The day of the middle page, and a way to draw the shown page anew with a day. */
function useAnchor(api: MiniWeekApi, { getFirstDay, daysPerSet }: Pages) {
	const [anchorDate, setAnchorDate] = useState(api.anchorDate);
	const beginWith = useCallback(
		(date: Date) => {
			const pagesAhead = DEFAULT_WEEK_INDEX - api.viewableItemIndex;
			api.anchorDate = addDays(getFirstDay(date), pagesAhead * daysPerSet);
			setAnchorDate(api.anchorDate);
		},
		[api, getFirstDay, daysPerSet],
	);
	return { anchorDate, beginWith };
}

/**
 * Shows the day that was chosen anywhere, and returns the day of the middle page. It scrolls to a page that is
 * drawn already. On its way to another one it would pass blank pages, and a browser, which rests on drawn
 * pages only, would stay somewhere else.
 */
export function useScrollToSelectedDate(api: MiniWeekApi, pages: Pages, list: PagesRef): Date {
	const { subscribe, getState } = useSessionStoreSubscription();
	const { anchorDate, beginWith } = useAnchor(api, pages);
	useEffect(() => {
		/** The page of the last choice that moved the list, which may still be on its way there. */
		let headedFor: number | undefined;
		return subscribe(() => {
			const { selectedDate } = getState();
			api.selectedDate.next(selectedDate);
			const page = pageOf(api, pages, selectedDate);
			const distance = Math.abs(page - api.viewableItemIndex);
			if (!distance && (headedFor ?? page) === page) return;
			const isDrawn = api.isInSight && distance <= PAGES_AHEAD && page >= 0 && page < MAX_WEEKS;
			headedFor = isDrawn && distance ? page : undefined;
			if (isDrawn) list.current?.scrollToIndex({ index: page, animated: true });
			else beginWith(selectedDate);
		});
	}, [subscribe, getState, api, pages, list, beginWith]);
	return anchorDate;
}

/** Begins the shown page anew with the day that was chosen elsewhere; returns the day of the middle page. */
export function useAnchorToSelectedDate(api: MiniWeekApi, pages: Pages): Date {
	const { subscribe, getState } = useSessionStoreSubscription();
	const { anchorDate, beginWith } = useAnchor(api, pages);
	useEffect(
		() =>
			subscribe(() => {
				const { selectedDate } = getState();
				if (isSameDay(selectedDate, api.selectedDate.value)) return;
				api.selectedDate.next(selectedDate);
				beginWith(selectedDate);
			}),
		[subscribe, getState, api, beginWith],
	);
	return anchorDate;
}
