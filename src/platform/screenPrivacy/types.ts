/** Keeps what is on the screen out of pictures, recordings and the list of open apps. */
export interface ScreenPrivacy {
	/** Until the returned function is called; several may ask at once. */
	hide(): () => void;
	isHidden(): boolean;
	/** Hears of each change until the returned function is called. */
	listen(listener: () => void): () => void;
}
