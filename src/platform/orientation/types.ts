export interface Orientation {
	/** From now on the screen stays upright, however the phone is held. */
	lockPortrait(): void;
	/** From now on it turns with the phone, unless its owner has switched that off. */
	unlock(): void;
}
