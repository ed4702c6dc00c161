import { addDays, differenceInCalendarDays, isSameDay } from "date-fns";
import { type RefObject, useCallback, useEffect, useState } from "react";
import type { FlatList } from "react-native";
import { useSessionStoreSubscription } from "@/providers/SessionStore";
import { DEFAULT_WEEK_INDEX, MAX_WEEKS } from "./constants";
import type { MiniWeekApi, Pages } from "./useMiniWeekApiRef";

export type PagesRef = RefObject<FlatList<number> | null>;

/** How many pages are rendered on each side of the visible one. */
const PAGES_AHEAD = 4;

/** The page with a given day. Counts calendar days, since the week of a clock change has another length. */
function pageOf({ anchorDate }: MiniWeekApi, pages: Pages, date: Date): number {
	const days = differenceInCalendarDays(pages.getFirstDay(date), anchorDate);
	return DEFAULT_WEEK_INDEX + Math.trunc(days / pages.daysPerSet);
}

/** The first day of the middle page, and a function that starts the visible page with a given day. */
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
 * Shows the day that was selected anywhere, and returns the first day of the middle page. It scrolls only to
 * pages that are already rendered: on the way to others, blank pages would appear.
 */
export function useScrollToSelectedDate(api: MiniWeekApi, pages: Pages, list: PagesRef): Date {
	const { subscribe, getState } = useSessionStoreSubscription();
	const { anchorDate, beginWith } = useAnchor(api, pages);
	useEffect(() => {
		/** The page that the last selection scrolls to. The list may still be moving. */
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

/** Starts the visible page with the day that was selected elsewhere. Returns the first day of the middle page. */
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
