import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { Image, View } from "react-native";
import { VideoPlayer } from "@/platform/players";
import { buildThemedStyles, Icon, PressableRow } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import type { ChatMessage } from "./chatMessages";
import { messages } from "./messages";

const VIDEO_SIZE = { width: 250, height: 150 };

/** The video of a message, if it has one. */
export function Videos({ message: { key, video } }: { message: ChatMessage }) {
	if (!video) return null;
	return <Video key={key} id={key} url={video} />;
}

/** Shows a still until the video is started: an iPhone's player interrupts all other audio at once. */
function Video({ id, url }: { id: string; url: string }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	/** Kept, since each response of the service signs the URL anew, and a new one would restart the video. */
	const [startedUrl, setStartedUrl] = useState<string>();
	const [stillUrl, setStillUrl] = useState("");
	useEffect(() => {
		let isCurrent = true;
		void createThumbnail({ id, type: "video", source: url }).then(({ thumbnail }) => {
			if (isCurrent) setStillUrl(thumbnail);
		});
		return () => {
			isCurrent = false;
		};
	}, [id, url]);

	if (startedUrl) {
		return (
			<View accessibilityLabel={formatMessage(messages.video)} style={styles.video}>
				<VideoPlayer source={startedUrl} {...VIDEO_SIZE} />
			</View>
		);
	}
	return (
		<PressableRow
			accessibilityLabel={formatMessage(messages.video)}
			onPress={() => setStartedUrl(url)}
			style={styles.video}
		>
			{stillUrl ? (
				<Image source={{ uri: stillUrl }} resizeMethod="resize" style={styles.still} />
			) : null}
			<View style={styles.playButton}>
				<Icon name="play" size="large" />
			</View>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	video: {
		...VIDEO_SIZE,
		borderRadius: tokens["radius-large"],
		overflow: "hidden",
		alignItems: "center",
		justifyContent: "center",
		backgroundColor: tokens["color-greyBlue--lightest"],
	},
	still: { position: "absolute", top: 0, left: 0, ...VIDEO_SIZE },
	playButton: {
		padding: tokens["space-small"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-surface"],
	},
}));
