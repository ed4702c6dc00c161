import { useCallback, useState } from "react";
import { useFreeSpace } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";

/** Columns rendered beyond each edge of the screen. */
const AHEAD = 4;

export interface NearColumns {
	/** The first rendered column, and the one after the last. */
	from: number;
	to: number;
	/** The highest possible number of rendered columns. */
	most: number;
}

/** Which columns are rendered, since a large business has hundreds of members; `follow` gets the scroll position. */
export function useNearColumns(count: number, width: number) {
	const { width: screen } = useFreeSpace();
	const [first, setFirst] = useState(0);
	const latestWidth = useLatest(width);
	const follow = useCallback(
		(left: number) => setFirst(Math.floor(left / latestWidth.current)),
		[],
	);
	const shown = Math.ceil(screen / width) + 1;
	// Fewer members may be selected by now.
	const start = Math.max(0, Math.min(first, count - shown));
	const near: NearColumns = {
		from: Math.max(0, start - AHEAD),
		to: Math.min(count, start + shown + AHEAD),
		most: shown + 2 * AHEAD,
	};
	return { near, follow };
}
