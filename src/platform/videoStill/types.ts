export interface VideoStill {
	/** The address of a small picture of the video, a moment after it begins. */
	make(source: string): Promise<string>;
}
