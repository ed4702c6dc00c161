export interface DrawingProps {
	/** An SVG path on a grid of 24. */
	path: string;
	side: number;
	/** The line's width, on the same grid. */
	stroke: number;
	color: string;
	filled?: boolean;
	testID?: string;
}
