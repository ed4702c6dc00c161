export interface Orientation {
	/** From now on the screen stays upright, however the phone is held. */
	lockPortrait(): void;
}
