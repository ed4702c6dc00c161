import { View } from "react-native";
import { Content, Text } from "@/tessaline";
import { justify, useStyles } from "./styles";
import type { ListItemProps } from "./types";

/** The middle of a row: its first line, and whatever the caller draws below. */
export function ListItemContent({
	primaryText,
	content,
}: Pick<ListItemProps, "primaryText" | "content">) {
	const styles = useStyles();
	return (
		<View style={[styles.content, justify[content?.verticalAlignment ?? "center"]]}>
			<Content spacing="none" childSpacing="smallest">
				{primaryText ? <Text emphasis="strong">{primaryText}</Text> : null}
				{content ? content.render(content.data) : null}
			</Content>
		</View>
	);
}
