import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { INVOICE_REVIEW_ROUTE, open } from "@/navigation/routes";
import { Button, buildThemedStyles } from "@/tessaline";
import { decodedId } from "@/utils/encodedId";
import { messages } from "./messages";
import { PaymentStatusIcon } from "./PaymentStatusIcon";
import type { SuccessProps } from "./PaymentSuccessView";
import { PaymentSuccessViewHeading } from "./PaymentSuccessViewHeading";

/** The client has a name, so the receipt is sent as any other invoice. */
export function ExistingClientSuccess({ clientId, invoiceId, onDone, ...heading }: SuccessProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const openReceipt = () =>
		open(INVOICE_REVIEW_ROUTE, { id: decodedId(invoiceId), clientId: decodedId(clientId) });
	return (
		<BottomBarLayout
			barElement={
				<View style={styles.buttons}>
					<Button label={formatMessage(messages.sendReceiptButton)} onPress={openReceipt} />
					<Button
						type="secondary"
						label={formatMessage(messages.doneButtonLabel)}
						onPress={onDone}
					/>
				</View>
			}
		>
			<ScrollView contentContainerStyle={styles.content}>
				<PaymentStatusIcon isSuccess />
				<PaymentSuccessViewHeading {...heading} hasForm={false} isOnlyContent />
			</ScrollView>
		</BottomBarLayout>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	buttons: { gap: tokens["space-small"] },
	content: { paddingTop: tokens["space-extravagant"], gap: tokens["space-large"] },
}));
