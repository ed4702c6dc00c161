import { startOfDay, startOfWeek } from "date-fns";
import { useCallback, useMemo, useRef } from "react";
import type { FlatList } from "react-native";
import { FoldingBox } from "@/components/FoldingBox";
import { useAccountContext } from "@/providers/Account";
import { useCalendarIsOpen } from "@/providers/SessionStore";
import { useFreeSpace } from "@/tessaline";
import { MINI_WEEK_HEIGHT } from "./constants";
import { NonPressableDay, PressableDay } from "./Day";
import { MiniWeekFlatList } from "./MiniWeekFlatList";
import { useAnchorToSelectedDate, useScrollToSelectedDate } from "./useFollowSelectedDate";
import { type Pages, useMiniWeekApiRef } from "./useMiniWeekApiRef";
import { useOnSelectDate } from "./useOnSelectDate";
import { useSelectDateOnScroll, useTrackViewableItemIndex } from "./usePageChange";

type WeekStart = 0 | 1 | 2 | 3 | 4 | 5 | 6;

/** The first day of the account's week. */
export const useWeekStart = () => useAccountContext().account.calendarFirstDay as WeekStart;

const createWeekPages = (weekStartsOn: WeekStart, sizePerSet: number): Pages => ({
	getFirstDay: (date) => startOfWeek(date, { weekStartsOn }),
	daysPerSet: 7,
	sizePerSet,
});

/** The week of the selected day. A press selects another day; a swipe only browses. */
export function MiniWeek() {
	const weekStart = useWeekStart();
	const [isCalendarOpen] = useCalendarIsOpen();
	const { width } = useFreeSpace();
	return (
		<FoldingBox height={isCalendarOpen ? 0 : MINI_WEEK_HEIGHT}>
			{/* The pages depend on the first weekday and the width, so a change of either remounts the strip. */}
			<PressableWeeks key={`${weekStart} ${width}`} weekStart={weekStart} width={width} />
		</FoldingBox>
	);
}

function PressableWeeks({ weekStart, width }: { weekStart: WeekStart; width: number }) {
	const pages = useMemo(() => createWeekPages(weekStart, 7), [weekStart]);
	const api = useMiniWeekApiRef(pages);
	const list = useRef<FlatList<number>>(null);
	const select = useOnSelectDate();
	const anchorDate = useScrollToSelectedDate(api, pages, list);
	const trackPage = useTrackViewableItemIndex(api);
	const renderDay = useCallback(
		(date: Date, isToday: boolean) => (
			<PressableDay
				key={+date}
				date={date}
				isToday={isToday}
				selectedDate={api.selectedDate}
				onSelect={select}
			/>
		),
		[api, select],
	);
	return (
		<MiniWeekFlatList
			{...pages}
			ref={list}
			width={width}
			anchorDate={anchorDate}
			onPageChange={trackPage}
			renderDay={renderDay}
		/>
	);
}

const renderHeader = (date: Date, isToday: boolean) => (
	<NonPressableDay key={+date} date={date} isToday={isToday} />
);

interface WeekViewProps {
	isWeekendHidden: boolean;
	/** The width of a page. */
	width: number;
}

/** The column headers of a week. A swipe also shows another week below. */
export function MiniWeekWeekView({ isWeekendHidden, width }: WeekViewProps) {
	const accountWeekStart = useWeekStart();
	const weekStart = isWeekendHidden ? 1 : accountWeekStart;
	return (
		<WeekHeaders
			key={`${weekStart} ${isWeekendHidden}`}
			weekStart={weekStart}
			size={isWeekendHidden ? 5 : 7}
			width={width}
		/>
	);
}

function WeekHeaders({
	weekStart,
	size,
	width,
}: {
	weekStart: WeekStart;
	size: number;
	width: number;
}) {
	const pages = useMemo(() => createWeekPages(weekStart, size), [weekStart, size]);
	const api = useMiniWeekApiRef(pages);
	const list = useRef<FlatList<number>>(null);
	const anchorDate = useScrollToSelectedDate(api, pages, list);
	const selectPage = useSelectDateOnScroll(api, pages);
	return (
		<MiniWeekFlatList
			{...pages}
			ref={list}
			width={width}
			anchorDate={anchorDate}
			onPageChange={selectPage}
			isAboveColumns
			renderDay={renderHeader}
		/>
	);
}

const threeDays: Pages = { getFirstDay: startOfDay, daysPerSet: 3, sizePerSet: 3 };

/** The headers of three columns, the first of which is the selected day. */
export function MiniWeekThreeDayView({ width }: { width: number }) {
	const api = useMiniWeekApiRef(threeDays);
	const list = useRef<FlatList<number>>(null);
	const anchorDate = useAnchorToSelectedDate(api, threeDays);
	const selectPage = useSelectDateOnScroll(api, threeDays);
	return (
		<MiniWeekFlatList
			{...threeDays}
			ref={list}
			width={width}
			anchorDate={anchorDate}
			onPageChange={selectPage}
			isAboveColumns
			renderDay={renderHeader}
		/>
	);
}
