export interface DrawingProps {
	/** Lines on a grid of 24. */
	path: string;
	side: number;
	/** Width of the line, on the same grid. */
	stroke: number;
	color: string;
	filled?: boolean;
	testID?: string;
}
