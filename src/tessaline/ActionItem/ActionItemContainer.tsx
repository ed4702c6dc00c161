import { View } from "react-native";
import { PressableRow } from "../PressableRow";
import { useStyles } from "./styles";
import type { ActionItemContainerProps } from "./types";

export function ActionItemContainer({
	onPress,
	title,
	children,
	...names
}: ActionItemContainerProps) {
	const styles = useStyles();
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
