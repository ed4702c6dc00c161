import type { AccessibilityRole } from "react-native";
import { buildThemedStyles, PressableRow, Text } from "@/tessaline";

interface Props {
	/** The text before the action, such as "Already have an account? ". */
	text: string;
	action: string;
	onPress: () => void;
	/** "link" if the action leaves the app. */
	accessibilityRole?: AccessibilityRole;
	testID?: string;
}

/** A line of text that ends with an action. The whole line can be pressed. */
export function PressableLine({ text, action, onPress, accessibilityRole, testID }: Props) {
	const styles = useStyles();
	return (
		<PressableRow
			accessibilityLabel={action.trim()}
			accessibilityRole={accessibilityRole}
			testID={testID}
			onPress={onPress}
			style={styles.line}
		>
			<Text align="center" selectable={false}>
				{text}
				<Text variation="interactive" emphasis="strong" selectable={false}>
					{action}
				</Text>
			</Text>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	line: {
		minHeight: 44,
		alignSelf: "center",
		justifyContent: "center",
		paddingHorizontal: tokens["space-small"],
	},
}));
