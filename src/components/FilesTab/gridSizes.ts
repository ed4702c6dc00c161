import { tokens } from "@/tessaline";

const ROWS_A_PAGE = 4;

/** How many tiles stand side by side, how large they are, and how many fill a page. */
export function gridSizes(width: number) {
	if (!width) return { columns: 4, side: 0, pageSize: 0 };
	const columns = width < 744 ? 4 : width < 1024 ? 5 : 6;
	return {
		columns,
		side: (width - 32) / columns - tokens["space-small"],
		pageSize: columns * ROWS_A_PAGE,
	};
}
