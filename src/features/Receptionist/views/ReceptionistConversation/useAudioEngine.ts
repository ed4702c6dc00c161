import { useRef, useState } from "react";
import type { AudioHandle } from "@/platform/players";

const within = (value: number, lowest: number, highest: number) =>
	Math.min(Math.max(value, lowest), highest);

/** An audio player's state: what the player reports, and the position while the user drags. Times are in seconds. */
export function useAudioEngine(initiallyPaused: boolean) {
	const videoRef = useRef<AudioHandle>(null);
	const [paused, setPaused] = useState(initiallyPaused);
	const [isBuffering, setIsBuffering] = useState(false);
	const [duration, setDuration] = useState(0);
	const [currentTime, setCurrentTime] = useState(0);
	/** The position during a drag; undefined otherwise. */
	const [previewTime, setPreviewTime] = useState<number>();

	const seekTo = (time: number) => {
		videoRef.current?.seek(time);
		setCurrentTime(time);
	};
	const shownTime = previewTime ?? currentTime;
	return {
		videoRef,
		paused,
		setPaused,
		togglePlayback: () => setPaused((isPaused) => !isPaused),
		isBuffering,
		onBuffer: (state: { isBuffering: boolean }) => setIsBuffering(state.isBuffering),
		duration,
		shownTime,
		progressRatio: duration ? within(shownTime / duration, 0, 1) : 0,
		onSeekStart: setPreviewTime,
		onSeekPreview: (time: number) =>
			setPreviewTime((preview) => (preview === undefined ? undefined : time)),
		onSeekCommit(time: number) {
			seekTo(within(time, 0, duration));
			setPreviewTime(undefined);
		},
		onLoad(media: { duration?: number }) {
			setDuration(media.duration || 0);
			// After a change of the URL, the recording continues where it was.
			if (currentTime) videoRef.current?.seek(currentTime);
		},
		onProgress: (progress: { currentTime?: number }) => setCurrentTime(progress.currentTime ?? 0),
		onEnd() {
			setPaused(true);
			seekTo(0);
		},
		onError: () => setPaused(true),
	};
}
