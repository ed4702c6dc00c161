import { tokens } from "@/tessaline";

const ROWS_PER_PAGE = 4;

function getColumnCount(width: number): number {
	if (width < 744) return 4;
	return width < 1024 ? 5 : 6;
}

/** The number of columns, the size of a tile, and the number of tiles per page. */
export function gridSizes(width: number) {
	if (!width) return { columns: 4, tileSize: 0, pageSize: 0 };
	const columns = getColumnCount(width);
	return {
		columns,
		tileSize: (width - 32) / columns - tokens["space-small"],
		pageSize: columns * ROWS_PER_PAGE,
	};
}
