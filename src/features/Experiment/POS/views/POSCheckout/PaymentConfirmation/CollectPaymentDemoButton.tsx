import { StackActions, useNavigation } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { POS_DEMO_PAYMENT_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles, Text } from "@/tessaline";
import { messages } from "./messages";

/** Replaces the button that takes a real payment. */
export function CollectPaymentDemoButton() {
	const styles = useStyles();
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	return (
		<View testID="collect-payment-demo-button" style={styles.bar}>
			<Text align="center" variation="textSecondary" level="textSupporting">
				{formatMessage(messages.demoDisclaimer)}
			</Text>
			<Button
				icon="video"
				label={formatMessage(messages.watchDemo)}
				onPress={() => navigation.dispatch(StackActions.replace(POS_DEMO_PAYMENT_ROUTE))}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ bar: { gap: tokens["space-base"] } }));
