import { View } from "react-native";
import { capitalize } from "../capitalize";
import { Icon } from "../Icon";
import { PressableRow } from "../PressableRow";
import { Text } from "../Text";
import { useStyles } from "./styles";
import type { BottomSheetOptionProps } from "./types";

export function BottomSheetOption({
	text,
	icon,
	iconColor,
	destructive = false,
	textAlign,
	textTransform = "capitalize",
	onPress,
}: BottomSheetOptionProps) {
	const styles = useStyles();
	return (
		<PressableRow accessibilityLabel={text} onPress={onPress} style={styles.option}>
			{icon ? <Icon name={icon} color={destructive ? "destructive" : iconColor} /> : null}
			<View style={styles.optionText}>
				<Text
					variation={destructive ? "destructive" : "subdued"}
					emphasis="strong"
					align={textAlign}
				>
					{textTransform === "capitalize" ? capitalize(text.toLowerCase()) : text}
				</Text>
			</View>
		</PressableRow>
	);
}
