import { useAudioPlayer } from "expo-audio";
import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useImperativeHandle } from "react";
import { useLatest } from "@/utils/useLatest";
import { giveSoundBack, returnSoundToTalk, takeSound } from "./sound";
import type { AudioPlayerProps, VideoPlayerProps } from "./types";

export type { AudioHandle } from "./types";

const OPTIONS = { updateInterval: 250, keepAudioSessionActive: true };
/** How long a video's player still changes the audio session after it was unmounted, in milliseconds. */
const AFTERMATH = 500;

export function AudioPlayer({ ref, source, paused, ...callbacks }: AudioPlayerProps) {
	const player = useAudioPlayer(source, OPTIONS);
	const latest = useLatest(callbacks);
	useImperativeHandle(ref, () => ({
		seek: (time) => void player.seekTo(time).catch((error) => latest.current.onError(error)),
	}));
	useEffect(() => {
		const known = { isLoaded: false, isBuffering: false, isPlaying: false };
		const listening = player.addListener("playbackStatusUpdate", (status) => {
			const { onLoad, onProgress, onBuffer, onPause, onEnd, onError } = latest.current;
			if (status.error) onError(status.error);
			// Android reports "not loaded" again while seeking.
			if (status.isLoaded && !known.isLoaded) {
				known.isLoaded = true;
				onLoad({ duration: status.duration });
			}
			if (status.isBuffering !== known.isBuffering) onBuffer({ isBuffering: status.isBuffering });
			known.isBuffering = status.isBuffering;
			if (status.playing) known.isPlaying = true;
			else if (known.isPlaying && status.timeControlStatus === "paused") {
				known.isPlaying = false;
				onPause();
			}
			if (status.didJustFinish) onEnd();
			else if (status.playing) onProgress({ currentTime: status.currentTime });
		});
		return () => listening.remove();
	}, [player]);
	useEffect(() => {
		if (paused) return;
		let isWanted = true;
		takeSound().then(() => isWanted && player.play());
		return () => {
			isWanted = false;
			// A player that was replaced by another has already been released.
			try {
				player.pause();
			} catch {}
			void giveSoundBack();
		};
	}, [player, paused]);
	return null;
}

export function VideoPlayer({ source, width, height }: VideoPlayerProps) {
	const player = useVideoPlayer(source, (created) => created.play());
	useEffect(() => () => void setTimeout(returnSoundToTalk, AFTERMATH), []);
	return <VideoView player={player} nativeControls contentFit="cover" style={{ width, height }} />;
}
