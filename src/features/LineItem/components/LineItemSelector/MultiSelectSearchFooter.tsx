import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Heading, PressableRow, Typography } from "@/tessaline";
import { messages } from "./messages";

interface MultiSelectSearchFooterProps {
	selectedCount: number;
	actionLabel?: string;
	onDeselect: () => void;
}

/** How many products are selected, including those that the list doesn't show. */
export function MultiSelectSearchFooter({
	selectedCount,
	actionLabel,
	onDeselect,
}: MultiSelectSearchFooterProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={styles.row}>
			<Heading level="subHeading">{formatMessage(messages.selected, { selectedCount })}</Heading>
			<PressableRow style={styles.action} onPress={onDeselect}>
				<Typography color="interactive" fontWeight="bold" selectable={false}>
					{actionLabel ?? formatMessage(messages.deselectAll)}
				</Typography>
			</PressableRow>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		gap: tokens["space-small"],
		minHeight: 44,
	},
	action: { minHeight: 44, justifyContent: "center" },
}));
