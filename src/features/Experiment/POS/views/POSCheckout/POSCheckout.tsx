/*
 * Puts the amount step and the confirmation step into one wizard, hands both the route's demo
 * flag, and starts the cancelling of the last sale when the screen unmounts.
 */
import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useParams } from "@/navigation/routes";
import { cancelLastSale } from "../../utils/deleteCancelledSales";
import { PaymentAmountFormLoader } from "./PaymentAmountForm";
import { PaymentConfirmationLoader } from "./PaymentConfirmation";
import { POSCheckoutWizard } from "./wizard";

/** A sale to a client on site: the amount, then the tax and the payment. */
export function POSCheckout() {
	const { isDemo } = useParams("PosExperiment");
	const client = useApolloClient();
	// The work sits in the cleanup, so nothing happens on mount. A replaced Apollo client would
	// run it too; an ordinary rerender doesn't.
	useEffect(() => {
		const onClose = () => cancelLastSale(client);
		return onClose;
	}, [client]);
	return (
		<View testID="pos-checkout-view" style={styles.screen}>
			<POSCheckoutWizard>
				<PaymentAmountFormLoader isDemo={isDemo} />
				<PaymentConfirmationLoader isDemo={isDemo} />
			</POSCheckoutWizard>
		</View>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
