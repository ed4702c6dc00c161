import { useIntl } from "react-intl";
import { View } from "react-native";
import { retryFunctionFor } from "@/graphql/recovery";
import { commonMessages } from "@/intl";
import { ActionLabel, buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";
import { messages } from "./messages";

/** Shown instead of figures that can't be loaded; with the query's error it offers a retry. */
export function DetailsErrorState({ error }: { error?: unknown }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const retry = retryFunctionFor(error);
	return (
		<View style={styles.row}>
			<Icon name="alert" size="small" color="textSecondary" testID="alertIcon" />
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.kpiErrorState)}
			</Text>
			{retry ? (
				// The query itself reports a failure.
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
