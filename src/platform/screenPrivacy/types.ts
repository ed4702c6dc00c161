/** Keeps the screen's content out of screenshots, recordings and the app switcher. */
export interface ScreenPrivacy {
	/** Hides the content until the returned function is called. Several callers may do so at once. */
	hide(): () => void;
	isHidden(): boolean;
	/** Calls the listener at each change, until the returned function is called. */
	listen(listener: () => void): () => void;
}
