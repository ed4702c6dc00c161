import { memo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useGalleryPreview, useOpenInOtherApp } from "@/components/GalleryPreview";
import {
	buildThemedStyles,
	type ColorName,
	filterImages,
	Icon,
	type IconName,
	InlineLabel,
	type InlineLabelColor,
	PressableRow,
	Text,
	ThumbnailList,
	Typography,
} from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import type { ActivityFeedItem } from "../../hooks/useActivityFeedData";
import { messages } from "../../messages";

interface Props {
	item: ActivityFeedItem;
	/** "5 minutes ago". */
	since: string;
	/** Absent when the entry leads nowhere. */
	onPress?: (item: ActivityFeedItem) => void;
}

/** Who did what and when. */
export const ActivityFeedCard = memo(function ActivityFeedCard({ item, since, onPress }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { iconName, iconColor, badgeText, badgeColor } = item;
	const variation = onPress ? undefined : "subdued";
	const texts = (
		<View style={styles.texts}>
			<View style={styles.title}>
				<View style={styles.grow}>
					<Typography fontWeight="bold" color={onPress ? "heading" : "subdued"}>
						{`${item.performedBy} ${item.action}`}
					</Typography>
				</View>
				{item.isAlreadyRead ? null : (
					<View
						role="img"
						aria-label={formatMessage(messages.alertDotA11YLabel)}
						style={styles.dot}
					/>
				)}
			</View>
			{item.preview ? <Text variation={variation}>{item.preview}</Text> : null}
			{[item.secondaryTitle, item.clientName].map((line) =>
				line ? (
					<Text key={line} italic maxLines="single" variation={variation}>
						{line}
					</Text>
				) : null,
			)}
			{badgeText && badgeColor ? (
				<InlineLabel color={badgeColor as InlineLabelColor}>{badgeText}</InlineLabel>
			) : null}
			<Text level="textSupporting" variation="textSecondary">
				{since}
			</Text>
		</View>
	);
	const content = (
		<>
			{iconName ? (
				<Icon name={iconName as IconName} color={(iconColor ?? "greyBlue") as ColorName} />
			) : null}
			{texts}
		</>
	);
	return (
		<View style={styles.card}>
			{onPress ? (
				<PressableRow style={styles.row} onPress={() => onPress(item)}>
					{content}
				</PressableRow>
			) : (
				<View style={styles.row}>{content}</View>
			)}
			{/* The files are outside the pressable part, since a screen reader couldn't reach them inside it. */}
			{item.attachments?.nodes.length ? <Attachments files={item.attachments.nodes} /> : null}
		</View>
	);
});

type Files = NonNullable<ActivityFeedItem["attachments"]>["nodes"];

function Attachments({ files }: { files: Files }) {
	const styles = useStyles();
	const { openGalleryPreview } = useGalleryPreview();
	const openInOtherApp = useOpenInOtherApp();
	const images = filterImages([...files]);
	return (
		<View style={styles.files}>
			<ThumbnailList
				files={[...files]}
				createThumbnail={createThumbnail}
				handleOpenFile={({ file }) => {
					const startIndex = images.indexOf(file);
					if (startIndex < 0) void openInOtherApp(file.url);
					else
						openGalleryPreview({
							startIndex,
							source: "ActivityFeedCard",
							images: images.map(({ url, thumbnailUrl }) => ({
								path: url,
								thumbnailPath: thumbnailUrl || url,
							})),
						});
				}}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: { backgroundColor: tokens["color-surface"] },
	row: {
		flexDirection: "row",
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-slim"],
	},
	grow: { flex: 1 },
	texts: { flex: 1, gap: tokens["space-smaller"] },
	title: { flexDirection: "row", gap: tokens["space-small"] },
	dot: {
		width: 10,
		height: 10,
		marginTop: tokens["space-smaller"] + tokens["space-smallest"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-critical"],
	},
	files: {
		paddingLeft: tokens["space-base"] + tokens["space-large"] + tokens["space-slim"],
		paddingRight: tokens["space-base"],
		paddingBottom: tokens["space-slim"],
	},
}));
