import { useRef, useState } from "react";
import type { AudioHandle } from "@/platform/players";

const within = (value: number, lowest: number, highest: number) =>
	Math.min(Math.max(value, lowest), highest);

/** The state of a player: what it reports, and what a finger on its bar says meanwhile. Times in seconds. */
export function useAudioEngine(initiallyPaused: boolean) {
	const videoRef = useRef<AudioHandle>(null);
	const [paused, setPaused] = useState(initiallyPaused);
	const [isBuffering, setIsBuffering] = useState(false);
	const [duration, setDuration] = useState(0);
	const [currentTime, setCurrentTime] = useState(0);
	/** Where the finger is; nothing while nobody drags. */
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
			// Another address of the same recording goes on where the first one was.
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
