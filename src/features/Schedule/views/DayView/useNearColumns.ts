import { useCallback, useState } from "react";
import { useFreeSpace } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";

/** Columns rendered beyond each edge of the screen. */
const EXTRA_COLUMNS = 4;

export interface ColumnRange {
	/** The first rendered column, and the one after the last. */
	start: number;
	end: number;
	/** The highest possible number of rendered columns. */
	maxCount: number;
}

/** Which columns are rendered, since a large business has hundreds of members; `updateForScroll` gets the scroll position. */
export function useNearColumns(columnCount: number, columnWidth: number) {
	const { width: screenWidth } = useFreeSpace();
	const [firstVisible, setFirstVisible] = useState(0);
	const latestWidthRef = useLatest(columnWidth);
	const updateForScroll = useCallback(
		(scrollOffset: number) => setFirstVisible(Math.floor(scrollOffset / latestWidthRef.current)),
		[],
	);
	const visibleCount = Math.ceil(screenWidth / columnWidth) + 1;
	// Fewer members may be selected by now.
	const firstColumn = Math.max(0, Math.min(firstVisible, columnCount - visibleCount));
	const columnRange: ColumnRange = {
		start: Math.max(0, firstColumn - EXTRA_COLUMNS),
		end: Math.min(columnCount, firstColumn + visibleCount + EXTRA_COLUMNS),
		maxCount: visibleCount + 2 * EXTRA_COLUMNS,
	};
	return { columnRange, updateForScroll };
}
