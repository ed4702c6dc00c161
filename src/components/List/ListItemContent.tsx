import { View } from "react-native";
import { Content, StatusLabel, Text } from "@/tessaline";
import { justify, useStyles } from "./styles";
import type { LastColumn, ListItemProps } from "./types";

/** The middle of a row: its first line, and the caller's content below. */
export function ListItemContent({
	primaryText,
	content,
	status,
}: Pick<ListItemProps, "primaryText" | "content"> & {
	status?: Pick<LastColumn, "statusLabel" | "statusType">;
}) {
	const styles = useStyles();
	return (
		<View style={[styles.content, justify[content?.verticalAlignment ?? "center"]]}>
			<Content spacing="none" childSpacing="smallest">
				{primaryText || status?.statusLabel ? (
					<View style={styles.firstLine}>
						<View style={styles.primaryText}>
							{primaryText ? <Text emphasis="strong">{primaryText}</Text> : null}
						</View>
						{status?.statusLabel ? (
							<View style={styles.status}>
								<StatusLabel text={status.statusLabel} status={status.statusType} />
							</View>
						) : null}
					</View>
				) : null}
				{content ? content.render(content.data) : null}
			</Content>
		</View>
	);
}
