import { memo } from "react";
import { View } from "react-native";
import { buildThemedStyles, PressableRow } from "@/tessaline";
import type { ActivityFeedItem } from "../../hooks/useActivityFeedData";
import { Attachments } from "./Attachments";
import { CardContent } from "./CardContent";

interface Props {
	item: ActivityFeedItem;
	/** Such as "5 minutes ago". */
	relativeTime: string;
	/** Absent when the entry leads nowhere. */
	onPress?: (item: ActivityFeedItem) => void;
}

/** Who did what and when. */
export const ActivityFeedCard = memo(function ActivityFeedCard({
	item,
	relativeTime,
	onPress,
}: Props) {
	const styles = useStyles();
	const files = item.attachments?.nodes ?? [];
	const content = (
		<CardContent item={item} relativeTime={relativeTime} isPressable={Boolean(onPress)} />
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
			{files.length > 0 ? <Attachments files={files} /> : null}
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	card: { backgroundColor: tokens["color-surface"] },
	row: {
		flexDirection: "row",
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-slim"],
	},
}));
