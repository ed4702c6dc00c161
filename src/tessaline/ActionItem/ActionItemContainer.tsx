import { View } from "react-native";
import { PressableRow } from "../PressableRow";
import { useStyles } from "./styles";
import type { ActionItemContainerProps } from "./types";

export function ActionItemContainer({
	onPress,
	title,
	children,
	testID,
}: ActionItemContainerProps) {
	const styles = useStyles();
	return onPress ? (
		<PressableRow onPress={onPress} accessibilityLabel={title} testID={testID} style={styles.row}>
			{children}
		</PressableRow>
	) : (
		<View testID={testID} style={styles.row}>
			{children}
		</View>
	);
}
