import { View } from "react-native";
import { ActionLabel, buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";

interface SetAsDefaultProps {
	label: string;
	description: string;
	onPress: () => void;
}

/** Makes a number or an address the default for reminders. */
export function SetAsDefault({ label, description, onPress }: SetAsDefaultProps) {
	const styles = useStyles();
	return (
		<View>
			<PressableRow onPress={onPress} accessibilityHint={description} style={styles.row}>
				<Icon name="star" color="green" />
				<ActionLabel align="start">{label}</ActionLabel>
			</PressableRow>
			<Text variation="subdued" level="textSupporting">
				{description}
			</Text>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		minHeight: tokens["space-largest"],
	},
}));
