import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Icon, ScreenReaderGroup, Text } from "@/tessaline";
import { messages } from "./messages";

interface CheckboxViewProps {
	label?: string | null;
	checked: boolean;
}

/** Whether the checkbox is ticked. */
export function CheckboxView({ label, checked }: CheckboxViewProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const state = checked ? messages.checkedA11yValue : messages.uncheckedA11yValue;
	return (
		<ScreenReaderGroup>
			<View
				accessible
				accessibilityLabel={label ?? undefined}
				accessibilityValue={{ text: formatMessage(state) }}
				style={styles.row}
			>
				<View style={styles.label}>
					<Text>{label}</Text>
				</View>
				{checked ? (
					<Icon name="checkmark" />
				) : (
					<Text>{formatMessage(messages.emptyValueText)}</Text>
				)}
			</View>
		</ScreenReaderGroup>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		gap: tokens["space-slim"],
		width: "100%",
		paddingVertical: tokens["space-smaller"],
	},
	label: { flex: 1 },
}));
