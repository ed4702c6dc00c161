/** Haptic feedback. Not for plain taps. */
export interface Haptics {
	/** A visit is completed, a clock starts or stops, a payment lands. */
	success(): void;
	/** A save failed. */
	error(): void;
	/** The assistant listens. */
	listening(): void;
	/** The shutter of the camera. */
	shutter(): void;
}
