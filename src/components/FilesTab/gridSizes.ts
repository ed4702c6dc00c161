import { tokens } from "@/tessaline";

const ROWS_PER_PAGE = 4;

/** The number of columns, the size of a tile, and the number of tiles per page. */
export function gridSizes(width: number) {
	if (!width) return { columns: 4, tileSize: 0, pageSize: 0 };
	const columns = width < 744 ? 4 : width < 1024 ? 5 : 6;
	return {
		columns,
		tileSize: (width - 32) / columns - tokens["space-small"],
		pageSize: columns * ROWS_PER_PAGE,
	};
}
