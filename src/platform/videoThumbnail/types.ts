export interface VideoThumbnail {
	/** Returns the address of a small picture of the video, taken shortly after its start. */
	create(source: string): Promise<string>;
}
