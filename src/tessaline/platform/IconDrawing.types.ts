export interface IconDrawingProps {
	/** An SVG path on a grid of 24. */
	path: string;
	size: number;
	/** The line's width, on the same grid. */
	strokeWidth: number;
	color: string;
	isFilled?: boolean;
	testID?: string;
}
