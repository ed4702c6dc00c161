import type { Ref } from "react";

export interface AudioHandle {
	/** In seconds. */
	seek(time: number): void;
}

/** Renders nothing: the parent renders the controls. */
export interface AudioPlayerProps {
	ref?: Ref<AudioHandle>;
	source: string;
	paused: boolean;
	/** In seconds. */
	onLoad: (media: { duration?: number }) => void;
	onProgress: (progress: { currentTime?: number }) => void;
	onBuffer: (state: { isBuffering: boolean }) => void;
	/** Also if the phone itself pauses it, for a call or when headphones are unplugged. */
	onPause: () => void;
	onEnd: () => void;
	onError: (error: unknown) => void;
}

/** Starts playing as soon as it is mounted. */
export interface VideoPlayerProps {
	source: string;
	width: number;
	height: number;
}
