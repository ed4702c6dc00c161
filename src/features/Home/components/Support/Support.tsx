import { useIntl } from "react-intl";
import { View } from "react-native";
import { open, SUPPORT_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles } from "@/tessaline";
import { messages } from "./messages";

/** Leads to support. */
export function Support() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.band}>
			<Button
				label={formatMessage(messages.supportCtaCopy)}
				type="secondary"
				onPress={() => open(SUPPORT_ROUTE)}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ band: { padding: tokens["space-base"] } }));
