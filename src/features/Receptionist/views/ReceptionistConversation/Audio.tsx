import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { AudioPlayer } from "@/platform/players";
import { ActivityIndicator, Announced, buildThemedStyles, IconButton, Text } from "@/tessaline";
import { messages } from "./messages";
import { SeekBar } from "./SeekBar";
import { useAudioEngine } from "./useAudioEngine";

interface AudioProps {
	/** The recording's URL. The service signs a new one for each answer. */
	uri: string;
	/** Requests a new URL, since each one expires. */
	fetchNewUrl: () => Promise<string | null | undefined>;
}

const SEEK_STEP_SECONDS = 5;

/** "1:07" */
const formatTime = (seconds: number) =>
	`${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, "0")}`;

/** Plays the recording of a call. */
export function Audio({ uri, fetchNewUrl }: AudioProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const engine = useAudioEngine(true);
	const { paused, duration, shownTime, setPaused } = engine;
	/** Keeps the first URL: a new one would restart the recording. */
	const [{ source, attempt }, setSource] = useState({ source: uri, attempt: 0 });
	const [hasFailed, setHasFailed] = useState(false);

	useFocusEffect(useCallback(() => () => setPaused(true), [setPaused]));

	async function reload() {
		const newUrl = await fetchNewUrl();
		setSource({ source: newUrl ?? source, attempt: attempt + 1 });
		setHasFailed(false);
	}
	async function retryPlayback() {
		setPaused(false);
		try {
			await reload();
		} catch {
			setPaused(true);
		}
	}
	function handleError() {
		engine.onError();
		// The first URL may come from the cache and have expired. Nobody has pressed anything yet.
		if (paused && attempt === 0) void reload().catch(() => setHasFailed(true));
		else setHasFailed(true);
	}
	const toSeconds = (ratio: number) => ratio * duration;
	return (
		<View>
			<View style={styles.player}>
				<AudioPlayer
					key={attempt}
					ref={engine.videoRef}
					source={source}
					paused={paused || hasFailed}
					onLoad={engine.onLoad}
					onProgress={engine.onProgress}
					onBuffer={engine.onBuffer}
					onPause={() => setPaused(true)}
					onEnd={engine.onEnd}
					onError={handleError}
				/>
				<IconButton
					name={paused ? "play" : "pause"}
					color="interactive"
					accessibilityLabel={formatMessage(messages[paused ? "play" : "pause"])}
					onPress={hasFailed && paused ? () => void retryPlayback() : engine.togglePlayback}
				/>
				<SeekBar
					ratio={engine.progressRatio}
					accessibilityLabel={formatMessage(messages.position)}
					accessibilityText={formatTime(shownTime)}
					onStart={(ratio) => engine.onSeekStart(toSeconds(ratio))}
					onMove={(ratio) => engine.onSeekPreview(toSeconds(ratio))}
					onEnd={(ratio) => engine.onSeekCommit(toSeconds(ratio))}
					onStep={(direction) => engine.onSeekCommit(shownTime + direction * SEEK_STEP_SECONDS)}
				/>
				<View style={styles.time}>
					{engine.isBuffering && !paused ? (
						<ActivityIndicator size="small" />
					) : (
						<Text level="textSupporting" variation="subdued" align="end">
							{`${formatTime(shownTime)} / ${formatTime(duration)}`}
						</Text>
					)}
				</View>
			</View>
			{hasFailed ? (
				<Announced>
					<Text level="textSupporting" variation="error">
						{formatMessage(messages.recordingError)}
					</Text>
				</Announced>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	player: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	/** Fits the longest text, so that the bar keeps its length. */
	time: { minWidth: 88, alignItems: "flex-end" },
}));
