import { useEffect, useImperativeHandle, useRef } from "react";
import { useLatest } from "@/utils/useLatest";
import { simulateStep } from "../outside";
import type { AudioPlayerProps, VideoPlayerProps } from "./types";

export type { AudioHandle } from "./types";

declare module "../outside" {
	interface Questions {
		"does the recording load?": boolean;
	}
}

export function AudioPlayer({ ref, source, paused, ...callbacks }: AudioPlayerProps) {
	const elementRef = useRef<HTMLAudioElement>(null);
	const latestCallbacks = useLatest(callbacks);
	useImperativeHandle(ref, () => ({
		seek(time) {
			if (elementRef.current) elementRef.current.currentTime = time;
		},
	}));
	useEffect(() => {
		const audio = elementRef.current;
		if (!audio) return;
		if (paused) {
			audio.pause();
			return;
		}
		audio.play().catch((error) => {
			// The recording was paused before it started.
			if (error.name === "AbortError") return;
			latestCallbacks.current.onError(error);
		});
	}, [paused]);
	return (
		// biome-ignore lint/a11y/useMediaCaption: what was said stands beside it, as the transcript
		<audio
			ref={elementRef}
			src={source}
			preload="metadata"
			onLoadedMetadata={({ currentTarget }) =>
				void simulateStep(0.5, "does the recording load?").then(
					() => latestCallbacks.current.onLoad(currentTarget),
					(error) => latestCallbacks.current.onError(error),
				)
			}
			onTimeUpdate={({ currentTarget }) => callbacks.onProgress(currentTarget)}
			onWaiting={() => callbacks.onBuffer({ isBuffering: true })}
			onCanPlay={() => callbacks.onBuffer({ isBuffering: false })}
			onPlaying={() => callbacks.onBuffer({ isBuffering: false })}
			onPause={() => callbacks.onPause()}
			onEnded={() => callbacks.onEnd()}
			onError={({ currentTarget }) => callbacks.onError(currentTarget.error)}
		/>
	);
}

export const VideoPlayer = ({ source, width, height }: VideoPlayerProps) => (
	// biome-ignore lint/a11y/useMediaCaption: nobody writes them for what a client sends
	<video
		src={source}
		width={width}
		height={height}
		controls
		autoPlay
		playsInline
		preload="metadata"
		style={{ objectFit: "cover", position: "relative" }}
	/>
);
