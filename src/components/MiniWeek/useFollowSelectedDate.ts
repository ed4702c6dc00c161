import { addDays, differenceInCalendarDays, isSameDay } from "date-fns";
import { type RefObject, useCallback, useEffect, useState } from "react";
import type { FlatList } from "react-native";
import { useSessionStoreSubscription } from "@/providers/SessionStore";
import { DEFAULT_WEEK_INDEX, MAX_WEEKS } from "./constants";
import type { MiniWeekApi, Pages } from "./useMiniWeekApiRef";

export type PagesRef = RefObject<FlatList<number> | null>;

/** How many pages are rendered on each side of the visible one. */
const RENDERED_PAGES_PER_SIDE = 4;

/** The page with a given day. Counts calendar days, since the week of a clock change has another length. */
function pageOf({ anchorDate }: MiniWeekApi, pages: Pages, date: Date): number {
	const days = differenceInCalendarDays(pages.getFirstDay(date), anchorDate);
	return DEFAULT_WEEK_INDEX + Math.trunc(days / pages.daysPerSet);
}

/** The first day of the middle page, and a function that starts the visible page with a given day. */
function useAnchor(api: MiniWeekApi, { getFirstDay, daysPerSet }: Pages) {
	const [anchorDate, setAnchorDate] = useState(api.anchorDate);
	const startVisiblePageWith = useCallback(
		(date: Date) => {
			const pagesAhead = DEFAULT_WEEK_INDEX - api.viewableItemIndex;
			api.anchorDate = addDays(getFirstDay(date), pagesAhead * daysPerSet);
			setAnchorDate(api.anchorDate);
		},
		[api, getFirstDay, daysPerSet],
	);
	return { anchorDate, startVisiblePageWith };
}

/**
 * Shows the day that was selected anywhere, and returns the first day of the middle page. It scrolls only to
 * pages that are already rendered: on the way to others, blank pages would appear.
 */
export function useScrollToSelectedDate(api: MiniWeekApi, pages: Pages, list: PagesRef): Date {
	const { subscribe, getState } = useSessionStoreSubscription();
	const { anchorDate, startVisiblePageWith } = useAnchor(api, pages);
	useEffect(() => {
		/** The page to which the list is still scrolling after the last selection. */
		let targetPage: number | undefined;
		return subscribe(() => {
			const { selectedDate } = getState();
			api.selectedDate.next(selectedDate);
			const page = pageOf(api, pages, selectedDate);
			const distance = Math.abs(page - api.viewableItemIndex);
			const isScrollingElsewhere = targetPage !== undefined && targetPage !== page;
			if (distance === 0 && !isScrollingElsewhere) return;

			const isRendered = distance <= RENDERED_PAGES_PER_SIDE && page >= 0 && page < MAX_WEEKS;
			if (!api.canScroll || !isRendered) {
				targetPage = undefined;
				startVisiblePageWith(selectedDate);
				return;
			}
			targetPage = distance > 0 ? page : undefined;
			list.current?.scrollToIndex({ index: page, animated: true });
		});
	}, [subscribe, getState, api, pages, list, startVisiblePageWith]);
	return anchorDate;
}

/** Starts the visible page with the day that was selected elsewhere. Returns the first day of the middle page. */
export function useAnchorToSelectedDate(api: MiniWeekApi, pages: Pages): Date {
	const { subscribe, getState } = useSessionStoreSubscription();
	const { anchorDate, startVisiblePageWith } = useAnchor(api, pages);
	useEffect(
		() =>
			subscribe(() => {
				const { selectedDate } = getState();
				if (isSameDay(selectedDate, api.selectedDate.value)) return;
				api.selectedDate.next(selectedDate);
				startVisiblePageWith(selectedDate);
			}),
		[subscribe, getState, api, startVisiblePageWith],
	);
	return anchorDate;
}
