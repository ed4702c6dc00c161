import { useEvent } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { StyleSheet } from "react-native";
import { useAppState } from "@/utils/appState";
import film from "./landing.mp4";

/** The neighbourhood as a silent film in a loop, with the day's first vans. Invisible until it plays. */
export function Film() {
	const player = useVideoPlayer(film, (newPlayer) => {
		newPlayer.muted = true;
		newPlayer.loop = true;
		newPlayer.audioMixingMode = "mixWithOthers";
		// The video loops, so it would keep the display on, even below the login.
		newPlayer.keepScreenOnWhilePlaying = false;
		newPlayer.play();
	});
	// iOS leaves it paused after a return to the app.
	useAppState((state) => {
		if (state === "active") player.play();
	});
	const { isPlaying } = useEvent(player, "playingChange", { isPlaying: false });
	return (
		<VideoView
			player={player}
			nativeControls={false}
			contentFit="cover"
			style={[StyleSheet.absoluteFill, { opacity: isPlaying ? 1 : 0 }]}
		/>
	);
}
