export interface AnimationProps {
	/** A Lottie animation. */
	source: object;
	/** Width and height. */
	size: number;
	testID?: string;
}
