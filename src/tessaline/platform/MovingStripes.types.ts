export interface MovingStripesProps {
	/** A picture that repeats without a seam. */
	tile: { uri: string };
	/** Width of the tile; the stripes move by that much, over and over. */
	width: number;
	testID: string;
}
