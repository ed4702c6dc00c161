import { useIntl } from "react-intl";
import { View } from "react-native";
import { retryOf } from "@/graphql/recovery";
import { commonMessages } from "@/intl";
import { ActionLabel, buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";
import { messages } from "./messages";

/** Stands in the place of what neither phone nor service could tell; with its query's error one can ask again. */
export function DetailsErrorState({ error }: { error?: unknown }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const retry = retryOf(error);
	return (
		<View style={styles.row}>
			<Icon name="alert" size="small" color="textSecondary" testID="alertIcon" />
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.kpiErrorState)}
			</Text>
			{retry ? (
				// A failure is told by the query itself.
				<PressableRow onPress={() => void retry().catch(() => undefined)}>
					<ActionLabel>{formatMessage(commonMessages.tryAgain)}</ActionLabel>
				</PressableRow>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", alignItems: "center", gap: tokens["space-smaller"] },
}));
