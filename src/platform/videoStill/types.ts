export interface VideoStill {
	/** Returns the address of a small picture of the video, taken shortly after its start. */
	make(source: string): Promise<string>;
}
