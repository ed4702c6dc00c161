import { useEffect } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useSetUpContext } from "@/features/BriskoPayments/forScreens";
import { fetchTapToPay } from "@/features/Payment/forScreens";
import { buildThemedStyles, Text } from "@/tessaline";
import { ChargeSaleButtons, type SaleToCharge } from "./ChargeSaleButtons";
import { messages } from "./messages";

/** Loads the code of the last screens now, since the connection may break during the charge. */
const prefetchLastScreens = () =>
	Promise.all([fetchTapToPay(), import("../../../components/Payment")]);

/** The buttons that take the payment, or why they can't. */
export function CollectPaymentButtonWrapper(sale: SaleToCharge) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { bankAccountConnected, hostedOnboardingCompleted } = useSetUpContext();
	useEffect(() => {
		// Without a connection, the screens load when they open.
		prefetchLastScreens().catch(() => undefined);
	}, []);
	// Until the service has responded, nothing is shown as missing.
	const isSetupLoaded = hostedOnboardingCompleted !== undefined;
	const isSetupComplete = Boolean(bankAccountConnected && hostedOnboardingCompleted);
	const disabled = isSetupLoaded && !isSetupComplete;
	return (
		<View style={styles.bar}>
			{disabled ? (
				<View testID="collect-payment-disabled-message">
					<Text align="center" variation="textSecondary" level="textSupporting">
						{formatMessage(messages.checkPending, {
							paymentPlatform: hostedOnboardingCompleted ? "Plaid" : "Stripe",
						})}
					</Text>
				</View>
			) : null}
			<ChargeSaleButtons {...sale} disabled={disabled} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ bar: { gap: tokens["space-small"] } }));
