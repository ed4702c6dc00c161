import type { ColorName } from "@/tessaline";

export interface Shape {
	/** On the picture's own grid. */
	path: string;
	fill?: ColorName | `#${string}`;
	/** A line of this width, round at its ends. */
	line?: { color: ColorName | `#${string}`; width: number; butt?: boolean };
}

export interface PictureProps {
	/** Drawn one over the other. */
	shapes: readonly Shape[];
	/** Width and height of the grid. */
	grid: readonly [number, number];
	width: number;
	height: number;
	/** The grid fills the whole room, whatever its proportions. */
	stretched?: boolean;
	/** Without one it is decoration, which no screen reader mentions. */
	accessibilityLabel?: string;
	testID?: string;
}
