import type { Ref } from "react";

export interface AudioHandle {
	/** In seconds. */
	seek(time: number): void;
}

/** It draws nothing: whoever uses it draws the controls. */
export interface AudioPlayerProps {
	ref?: Ref<AudioHandle>;
	source: string;
	paused: boolean;
	/** In seconds. */
	onLoad: (media: { duration?: number }) => void;
	onProgress: (progress: { currentTime?: number }) => void;
	onBuffer: (state: { isBuffering: boolean }) => void;
	onEnd: () => void;
	onError: (error: unknown) => void;
}

/** Plays at once, so it is drawn when somebody starts it. */
export interface VideoPlayerProps {
	source: string;
	width: number;
	height: number;
}
