import { useState } from "react";
import { Image, View } from "react-native";
import { buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { Visual } from "../chat/chatMessage";
import { trackBriskoAssistant } from "../trackBriskoAssistant";

type ImageVisual = Extract<Visual, { __typename: "AiAssistantImage" }>;
type VideoVisual = Extract<Visual, { __typename: "AiAssistantVideo" }>;

/** The first picture and the first video that come with an answer. */
export function Visuals({ visuals }: { visuals: readonly Visual[] }) {
	const image = visuals.find((one) => one.__typename === "AiAssistantImage");
	const video = visuals.find((one) => one.__typename === "AiAssistantVideo");
	return (
		<>
			{video ? <VideoPreview {...video} /> : null}
			{image ? <LinkPreview {...image} /> : null}
		</>
	);
}

const getHostname = (url: string): string | undefined =>
	/^(?:https?:\/\/)?(?:www\.)?([^/?#]+)/i.exec(url)?.[1];

function LinkPreview({ altText, imageUrl, supportingLinkUrl, title }: ImageVisual) {
	const styles = useStyles();
	if (!imageUrl) return null;
	const content = (
		<>
			<Image
				source={{ uri: imageUrl }}
				resizeMethod="resize"
				style={styles.image}
				accessible
				accessibilityLabel={altText ?? undefined}
			/>
			<View style={styles.words}>
				<Text emphasis="strong" maxLines="small" selectable={false}>
					{title}
				</Text>
				{supportingLinkUrl ? (
					<Text level="textSupporting" variation="subdued" maxLines="single" selectable={false}>
						{getHostname(supportingLinkUrl)}
					</Text>
				) : null}
			</View>
		</>
	);
	if (!supportingLinkUrl) return <View style={styles.card}>{content}</View>;
	return (
		<PressableRow
			accessibilityRole="link"
			style={styles.card}
			onPress={() => {
				trackBriskoAssistant({
					name: "chatbot_external_link_pressed",
					source: supportingLinkUrl,
					type: "link_preview",
				});
				void openExternalUrl({ url: supportingLinkUrl });
			}}
		>
			{content}
		</PressableRow>
	);
}

function VideoPreview({ url, thumbnailUrl, summary }: VideoVisual) {
	const styles = useStyles();
	const [hasFailed, setHasFailed] = useState(false);
	if (!thumbnailUrl || hasFailed) return null;
	return (
		<PressableRow
			accessibilityRole="link"
			accessibilityLabel={summary ?? undefined}
			style={styles.video}
			onPress={() => void openExternalUrl({ url })}
		>
			<Image
				testID="VIDEO_PREVIEW"
				source={{ uri: thumbnailUrl }}
				resizeMode="contain"
				resizeMethod="resize"
				style={styles.thumbnail}
				onError={() => setHasFailed(true)}
			/>
			<View style={styles.play}>
				<Icon name="youtube" size="large" color="red" />
			</View>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: {
		flexDirection: "row",
		maxHeight: 72,
		marginTop: tokens["space-small"],
		marginBottom: tokens["space-small"],
		overflow: "hidden",
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
	},
	image: { width: 72, height: 72 },
	words: { flex: 1, justifyContent: "center", paddingHorizontal: tokens["space-slim"] },
	video: {
		width: 144,
		height: 108,
		marginVertical: tokens["space-small"],
		borderRadius: 12,
		overflow: "hidden",
	},
	thumbnail: { width: 144, height: 108 },
	play: {
		position: "absolute",
		top: 0,
		right: 0,
		bottom: 0,
		left: 0,
		alignItems: "center",
		justifyContent: "center",
	},
}));
