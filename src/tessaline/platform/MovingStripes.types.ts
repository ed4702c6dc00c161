export interface MovingStripesProps {
	/** A picture that repeats seamlessly. */
	tile: { uri: string };
	/** The tile's width. The stripes move by this distance repeatedly. */
	width: number;
	testID: string;
}
