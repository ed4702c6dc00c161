export interface AnimationProps {
	/** A drawing in the format of Lottie. */
	source: object;
	/** Its side; the drawings are square. */
	size: number;
	testID?: string;
}
