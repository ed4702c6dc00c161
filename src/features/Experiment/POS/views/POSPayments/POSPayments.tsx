import { useMemo } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { SetUpProvider } from "@/features/BriskoPayments/forScreens";
import { ObjectList } from "@/features/WorkList";
import { open, POS_EXPERIMENT_ROUTE } from "@/navigation/routes";
import { ListTitle } from "../../components/ListTitle";
import { StripeSetupState, useSetupProgressState } from "../../hooks/useSetupProgressState";
import { useTrackOnFocus } from "../../hooks/useTrackOnFocus";
import { PosEvent } from "../../utils/posEvents";
import { messages } from "./messages";

/** Every sale, the newest first. */
export const POSPayments = () => (
	<SetUpProvider>
		<Payments />
	</SetUpProvider>
);

function Payments() {
	const { formatMessage } = useIntl();
	const { state: progress } = useSetupProgressState();
	// Until the answer is there, a seller who is set up must not get the demo.
	const isDemo = progress.isLoaded && progress.stripe !== StripeSetupState.COMPLETE;
	const firstSale = useMemo(
		() => ({
			...(isDemo && { label: formatMessage(messages.tryPaymentDemoButtonLabel) }),
			onPress: () => void open(POS_EXPERIMENT_ROUTE, { isDemo }),
		}),
		[isDemo, formatMessage],
	);
	useTrackOnFocus(PosEvent.ViewedPaymentsList);
	return (
		<View style={styles.screen}>
			<ListTitle title={formatMessage(messages.paymentsTitle)} />
			<ObjectList type="POS_PAYMENTS" create={firstSale} />
		</View>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
