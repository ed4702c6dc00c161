import { Pressable, View } from "react-native";
import { PressableRow } from "../PressableRow";
import { reportPress } from "../platform/reportPress";
import { withoutPressDelay } from "../platform/withoutPressDelay";
import { useTessalineTheme } from "../theme";
import { useStyles } from "./styles";
import type { ActionItemContainerProps } from "./types";

export function ActionItemContainer({
	onPress,
	title,
	containsLinks,
	children,
	...identifiers
}: ActionItemContainerProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	if (!onPress) {
		return (
			<View {...identifiers} style={styles.row}>
				{children}
			</View>
		);
	}
	if (containsLinks) {
		return (
			<Pressable
				{...identifiers}
				{...withoutPressDelay}
				accessible={false}
				tabIndex={-1}
				onPress={() => {
					reportPress(identifiers["observability-label"] ?? "button");
					onPress();
				}}
				style={({ pressed }) => [styles.row, pressed && { opacity: tokens["opacity-pressed"] }]}
			>
				{children}
			</Pressable>
		);
	}
	return (
		<PressableRow {...identifiers} onPress={onPress} accessibilityLabel={title} style={styles.row}>
			{children}
		</PressableRow>
	);
}
