import { isSameDay } from "date-fns";
import { useCallback, useContext, useEffect, useLayoutEffect, useRef } from "react";
import type {
	LayoutChangeEvent,
	NativeScrollEvent,
	NativeSyntheticEvent,
	ScrollViewInstance,
} from "react-native";
import { accountNow } from "@/hooks/useAccountMinute";
import { useAccountContext } from "@/providers/Account";
import { ScrollSyncContext } from "@/providers/ScheduleStore";
import { useLatest } from "@/utils/useLatest";
import { HOUR_HEIGHT } from "../../utils/constants";

const MORNING = 7;
/** The assumed height before the first layout. */
const SCREEN = 800;

export type IsInView = (from: number, to: number) => boolean;

/** An hour before the current time on today's grid, else the morning. */
function startOf(date: Date, timeZone: string): number {
	const now = accountNow(timeZone);
	const hour = isSameDay(date, now) ? now.getHours() + now.getMinutes() / 60 - 1 : MORNING;
	// The free band above the hour leaves room for its label.
	return Math.max(0, Math.round(hour * HOUR_HEIGHT));
}

/**
 * The scroll position of an hour grid. Until the user scrolls, each day begins at its start; from then on all days
 * and views keep the position, until "today" is pressed.
 */
export function useScrollSync(date: Date) {
	const { position, onReset } = useContext(ScrollSyncContext);
	const timeZone = useAccountContext().account.timezone.name;
	const scrollGridRef = useRef<ScrollViewInstance>(null);
	const area = useRef(0);
	/** Where the app has scrolled to; a scroll to there isn't the user's. */
	const placedAt = useRef(-1);

	const top = useCallback(
		() => position.current ?? startOf(date, timeZone),
		[position, date, timeZone],
	);
	const place = useCallback(() => {
		const y = top();
		placedAt.current = y;
		scrollGridRef.current?.scrollTo({ y, animated: false });
	}, [top]);
	const latestPlace = useLatest(place);

	useEffect(() => onReset(() => latestPlace.current()), [onReset]);
	useLayoutEffect(place, [place]);

	const scrollToInitialPosition = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
		if (area.current === 0) latestPlace.current();
		area.current = nativeEvent.layout.height;
	}, []);
	const scrollHandler = useCallback(
		({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
			const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
			// Late in the evening the grid ends before its start could be at the top.
			const end = contentSize.height - layoutMeasurement.height;
			if (Math.abs(contentOffset.y - Math.min(placedAt.current, end)) > 1)
				position.current = contentOffset.y;
		},
		[position],
	);
	/** Whether a part of the grid is on the screen, so that it renders first. */
	const isInView = useCallback<IsInView>(
		(from, to) => from < top() + (area.current || SCREEN) && to > top(),
		[top],
	);
	return { scrollGridRef, scrollToInitialPosition, scrollHandler, isInView };
}
