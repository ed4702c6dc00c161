import { useEffect, useRef } from "react";
import type {
	LayoutChangeEvent,
	LayoutRectangle,
	NativeScrollEvent,
	NativeSyntheticEvent,
	ScrollViewInstance,
} from "react-native";

/** How much of a chip's neighbour stays visible. */
const NEIGHBOUR_PX = 24;

/** Scrolls a row of chips to the one of the selected filter. */
export function useScrollToFilter(selectedFilter: string | undefined) {
	const rowRef = useRef<ScrollViewInstance>(null);
	const chipLayouts = useRef(new Map<string, LayoutRectangle>()).current;
	const visiblePart = useRef({ x: 0, width: 0 }).current;

	function onChipLayout(filter: string, layout: LayoutRectangle): void {
		// The list opens with this filter, so its chip is scrolled into view.
		const isInitialFilter = filter === selectedFilter && !chipLayouts.has(filter);
		if (isInitialFilter)
			rowRef.current?.scrollTo({ x: layout.x - 2 * NEIGHBOUR_PX, animated: false });
		chipLayouts.set(filter, layout);
	}

	useEffect(() => {
		const chip = selectedFilter && chipLayouts.get(selectedFilter);
		if (!chip) return;
		// Scrolls only as far as needed to show the whole chip.
		const maximum = chip.x - 2 * NEIGHBOUR_PX;
		const minimum = chip.x + chip.width + 2 * NEIGHBOUR_PX - visiblePart.width;
		const x = Math.min(maximum, Math.max(visiblePart.x, minimum));
		rowRef.current?.scrollTo({ x, animated: true });
	}, [selectedFilter, chipLayouts, visiblePart]);

	return {
		onChipLayout,
		rowProps: {
			ref: rowRef,
			onLayout({ nativeEvent }: LayoutChangeEvent) {
				visiblePart.width = nativeEvent.layout.width;
			},
			scrollEventThrottle: 16,
			onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
				visiblePart.x = nativeEvent.contentOffset.x;
			},
		},
	};
}
