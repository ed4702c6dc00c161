import { Pressable, View } from "react-native";
import { PressableRow } from "../PressableRow";
import { pressAtOnce } from "../platform/pressAtOnce";
import { reportPress } from "../platform/reportPress";
import { useTessalineTheme } from "../theme";
import { useStyles } from "./styles";
import type { ActionItemContainerProps } from "./types";

export function ActionItemContainer({
	onPress,
	title,
	holdsLinks,
	children,
	...names
}: ActionItemContainerProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	if (onPress && holdsLinks)
		return (
			<Pressable
				{...names}
				{...pressAtOnce}
				accessible={false}
				tabIndex={-1}
				onPress={() => {
					reportPress(names["observability-label"] ?? "button");
					onPress();
				}}
				style={({ pressed }) => [styles.row, pressed && { opacity: tokens["opacity-pressed"] }]}
			>
				{children}
			</Pressable>
		);
	return onPress ? (
		<PressableRow {...names} onPress={onPress} accessibilityLabel={title} style={styles.row}>
			{children}
		</PressableRow>
	) : (
		<View {...names} style={styles.row}>
			{children}
		</View>
	);
}
