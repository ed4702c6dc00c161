import { tokens } from "@/tessaline";

const ROWS_PER_PAGE = 4;
const PHONE_COLUMNS = 4;
const TABLET_WIDTH_PX = 744;
const LARGE_TABLET_WIDTH_PX = 1024;
/** The space beside the grid, on both sides together. */
const GRID_MARGINS_PX = 32;

function getColumnCount(width: number): number {
	if (width < TABLET_WIDTH_PX) return PHONE_COLUMNS;
	return width < LARGE_TABLET_WIDTH_PX ? 5 : 6;
}

/** The number of columns, the size of a tile, and the number of tiles per page. */
export function gridSizes(width: number) {
	if (!width) return { columns: PHONE_COLUMNS, tileSize: 0, pageSize: 0 };
	const columns = getColumnCount(width);
	return {
		columns,
		tileSize: (width - GRID_MARGINS_PX) / columns - tokens["space-small"],
		pageSize: columns * ROWS_PER_PAGE,
	};
}
