export interface Orientation {
	/** Keeps the screen upright, however the phone is held. */
	lockPortrait(): void;
	/** Lets the screen rotate with the phone, unless the user has locked the rotation. */
	unlock(): void;
}
