import { useIntl } from "react-intl";
import { View } from "react-native";
import { useAccountContext } from "@/providers/Account";
import { buildThemedStyles, Icon, Text } from "@/tessaline";
import { messages } from "./messages";

/** Above this amount Canadian banks require a PIN, which a phone can't take. */
const CANADIAN_TAP_LIMIT = 250;

export function TapLimitNotice({ amount }: { amount: number }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { country } = useAccountContext().account;
	if (country !== "Canada" || amount <= CANADIAN_TAP_LIMIT) return null;
	return (
		<View style={styles.limit} testID="tap-limit-disclaimer">
			<Icon name="info" size="small" />
			<View style={styles.text}>
				<Text level="textSupporting" variation="subdued">
					{formatMessage(messages.tapLimitDisclaimer)}
				</Text>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	limit: { flexDirection: "row", gap: tokens["space-small"] },
	text: { flex: 1 },
}));
