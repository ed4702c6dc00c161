import type { ColorName } from "@/tessaline";

export interface Shape {
	/** In the coordinates of the picture's grid. */
	path: string;
	fill?: ColorName | `#${string}`;
	/** A line of this width. Its ends are round, unless `butt` is set. */
	line?: { color: ColorName | `#${string}`; width: number; butt?: boolean };
}

export interface PictureProps {
	/** Drawn in this order, one over the other. */
	shapes: readonly Shape[];
	/** The width and height of the grid. */
	grid: readonly [number, number];
	width: number;
	height: number;
	/** Stretches the grid to the given size, ignoring its proportions. */
	stretched?: boolean;
	/** Without it, screen readers ignore the picture. */
	accessibilityLabel?: string;
	testID?: string;
}
