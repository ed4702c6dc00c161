import { useCallback, useState } from "react";
import { useFreeSpace } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";

/** Columns on either side of the screen that are drawn too. */
const AHEAD = 4;

export interface NearColumns {
	/** The first one that is drawn, and the first that isn't any more. */
	from: number;
	to: number;
	/** Never more than so many at a time. */
	most: number;
}

/** Which columns are drawn, since a large business has hundreds of people; `follow` hears how far they are scrolled. */
export function useNearColumns(count: number, width: number) {
	const { width: screen } = useFreeSpace();
	const [first, setFirst] = useState(0);
	const latestWidth = useLatest(width);
	const follow = useCallback(
		(left: number) => setFirst(Math.floor(left / latestWidth.current)),
		[],
	);
	const shown = Math.ceil(screen / width) + 1;
	// Fewer people may have been chosen since.
	const start = Math.max(0, Math.min(first, count - shown));
	const near: NearColumns = {
		from: Math.max(0, start - AHEAD),
		to: Math.min(count, start + shown + AHEAD),
		most: shown + 2 * AHEAD,
	};
	return { near, follow };
}
