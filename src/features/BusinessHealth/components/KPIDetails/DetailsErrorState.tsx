import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Icon, Text } from "@/tessaline";
import { messages } from "./messages";

/** Stands in the place of what neither phone nor service could tell. */
export function DetailsErrorState() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.row}>
			<Icon name="alert" size="small" color="textSecondary" testID="alertIcon" />
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.kpiErrorState)}
			</Text>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", alignItems: "center", gap: tokens["space-smaller"] },
}));
