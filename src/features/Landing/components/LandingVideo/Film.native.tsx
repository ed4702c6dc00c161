import { useEvent } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { StyleSheet } from "react-native";
import { useAppState } from "@/utils/appState";
import film from "./landing.mp4";

/** The drawing with the day's first vans in it, over and over and silent. */
export function Film() {
	const player = useVideoPlayer(film, (created) => {
		created.muted = true;
		created.loop = true;
		created.audioMixingMode = "mixWithOthers";
		// It never ends, and neither would the phone's light, also under the login.
		created.keepScreenOnWhilePlaying = false;
		created.play();
	});
	// An iPhone that comes back to it leaves it standing.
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
