import { setAudioModeAsync, useAudioPlayer } from "expo-audio";
import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useImperativeHandle } from "react";
import { useLatest } from "@/utils/useLatest";
import type { AudioPlayerProps, VideoPlayerProps } from "./types";

export type { AudioHandle } from "./types";

const UPDATES = { updateInterval: 250 };

export function AudioPlayer({ ref, source, paused, ...callbacks }: AudioPlayerProps) {
	const player = useAudioPlayer(source, UPDATES);
	const latest = useLatest(callbacks);
	useImperativeHandle(ref, () => ({
		seek: (time) => void player.seekTo(time).catch((error) => latest.current.onError(error)),
	}));
	useEffect(() => {
		// Else a phone that is set to mute plays a call without a sound.
		setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);
	}, []);
	useEffect(() => {
		const known = { isLoaded: false, isBuffering: false };
		const listening = player.addListener("playbackStatusUpdate", (status) => {
			const { onLoad, onProgress, onBuffer, onEnd, onError } = latest.current;
			if (status.error) onError(status.error);
			if (status.isLoaded && !known.isLoaded) onLoad({ duration: status.duration });
			if (status.isBuffering !== known.isBuffering) onBuffer({ isBuffering: status.isBuffering });
			known.isLoaded = status.isLoaded;
			known.isBuffering = status.isBuffering;
			if (status.didJustFinish) onEnd();
			else if (status.playing) onProgress({ currentTime: status.currentTime });
		});
		return () => listening.remove();
	}, [player]);
	useEffect(() => {
		if (paused) player.pause();
		else player.play();
	}, [player, paused]);
	return null;
}

export function VideoPlayer({ source, width, height }: VideoPlayerProps) {
	const player = useVideoPlayer(source, (created) => {
		created.muted = true;
	});
	return <VideoView player={player} nativeControls contentFit="cover" style={{ width, height }} />;
}
