import { View } from "react-native";
import { buildThemedStyles, Icon, type IconName, PressableRow, Text } from "@/tessaline";

interface ChoiceRowProps {
	label: string;
	value?: string | null;
	/** Without an icon, the row can't be pressed. */
	icon?: IconName;
	onPress?: () => void;
}

/** A field whose value is chosen on another screen. */
export function ChoiceRow({ label, value, icon, onPress }: ChoiceRowProps) {
	const styles = useStyles();
	return (
		<PressableRow onPress={onPress} disabled={!icon} style={styles.row}>
			<View style={styles.words}>
				<Text level="textSupporting" variation="subdued" selectable={false}>
					{label}
				</Text>
				{value ? <Text selectable={false}>{value}</Text> : null}
			</View>
			{icon ? <Icon name={icon} color="interactive" /> : null}
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		// Aligned with the icon beside it, as a field is.
		marginTop: tokens["space-small"],
		minHeight: 44,
		paddingVertical: tokens["space-small"],
	},
	words: { flex: 1 },
}));
