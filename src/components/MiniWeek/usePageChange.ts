import { addDays, isSameDay } from "date-fns";
import { useCallback } from "react";
import { startProfilingFlow } from "@/utils/profiling";
import { DEFAULT_WEEK_INDEX } from "./constants";
import type { MiniWeekApi, Pages } from "./useMiniWeekApiRef";
import { useOnSelectDate } from "./useOnSelectDate";

export type OnPageChange = (page: number | undefined) => void;

/** For a strip that only browses. */
export const useTrackViewableItemIndex = (api: MiniWeekApi): OnPageChange =>
	useCallback(
		(page) => {
			if (page === undefined) return;
			api.viewableItemIndex = page;
			api.canScroll = true;
		},
		[api],
	);

/** For a strip that controls the screen below: another page selects its first day. */
export function useSelectDateOnScroll(
	api: MiniWeekApi,
	{ getFirstDay, daysPerSet }: Pages,
): OnPageChange {
	const selectDate = useOnSelectDate();
	return useCallback(
		(page) => {
			if (page === undefined) return;
			api.canScroll = true;
			if (page === api.viewableItemIndex) return;
			api.viewableItemIndex = page;
			startProfilingFlow("SCHEDULE_SELECT_DATE");
			const pagesAhead = page - DEFAULT_WEEK_INDEX;
			const firstDay = getFirstDay(addDays(getFirstDay(api.anchorDate), daysPerSet * pagesAhead));
			// The page has followed a selection made elsewhere.
			if (isSameDay(firstDay, getFirstDay(api.selectedDate.value))) return;
			api.selectedDate.next(firstDay);
			selectDate(firstDay);
		},
		[api, getFirstDay, daysPerSet, selectDate],
	);
}
