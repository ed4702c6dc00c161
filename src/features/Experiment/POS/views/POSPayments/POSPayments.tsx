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
	// Until the state is loaded, a seller who is set up must not get the demo.
	const isDemo = progress.isLoaded && progress.stripe !== StripeSetupState.COMPLETE;
	const firstSaleButton = useMemo(() => {
		const onPress = () => void open(POS_EXPERIMENT_ROUTE, { isDemo });
		if (!isDemo) return { onPress };
		return { onPress, label: formatMessage(messages.tryPaymentDemoButtonLabel) };
	}, [isDemo, formatMessage]);
	useTrackOnFocus(PosEvent.ViewedPaymentsList);
	return (
		<View style={styles.screen}>
			<ListTitle title={formatMessage(messages.paymentsTitle)} />
			<ObjectList type="POS_PAYMENTS" create={firstSaleButton} />
		</View>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
