/*
 * Shows a completed payment, either charged or recorded by hand, inside the shared closing layout.
 * The offline flag chooses the heading and what follows the amount: a charged payment can show
 * where its receipt was emailed, while a recorded one shows a promotion for card payments. The two
 * extras exclude each other, since the receipt part renders nothing for offline payments.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { PaymentsPromotion } from "@/components/MarketingCard";
import { CallToActionName } from "@/hooks/useCallToAction";
import type { ParamsOf } from "@/navigation/routes";
import { buildThemedStyles, Divider, Icon, Text, Typography } from "@/tessaline";
import { PaymentEnd } from "../../components/PaymentEnd";
import { messages } from "./messages";
import { ReceivedAmount } from "./ReceivedAmount";

type OutcomeParams = ParamsOf<"PaymentOutcome">;

/** A payment that was charged or recorded. */
export function SuccessfulPayment(outcome: OutcomeParams) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	// The adjustment id and session id are only handed on to the closing layout; the outcome as a
	// whole goes to the two parts below.
	const { isOfflinePayment, balanceAdjustmentId, sessionId } = outcome;
	return (
		<PaymentEnd
			outcome="success"
			title={formatMessage(messages.paymentCompleteTitle)}
			heading={formatMessage(
				isOfflinePayment ? messages.paymentRecordedHeading : messages.paymentSuccessfulHeading,
			)}
			balanceAdjustmentId={balanceAdjustmentId}
			sessionId={sessionId}
		>
			<ReceivedAmount {...outcome} />
			<ReceiptConfirmation {...outcome} />
			{isOfflinePayment ? (
				<View style={styles.promotion}>
					<PaymentsPromotion
						name={CallToActionName.BRISKO_PAYMENTS_DISCOVER_CARD_PAYMENT_COLLECTION_FLOW_CTA}
						source="Payment Outcome"
					/>
				</View>
			) : null}
		</PaymentEnd>
	);
}

/** The receipt that was sent automatically. */
function ReceiptConfirmation({ isOfflinePayment, collectPaymentData }: OutcomeParams) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { autoSendEmailReceipt, clientEmail } = collectPaymentData;
	// Needs an online payment, the automatic receipt setting and an address. If one of them is
	// missing, the divider disappears too, so no empty section is left behind.
	if (isOfflinePayment || !autoSendEmailReceipt || !clientEmail) return null;
	// The address is a separate element below the sentence so that it can be bold, which is why
	// the message has no placeholder for it.
	return (
		<View style={styles.receipt}>
			<Divider testID="receipt-confirmation-divider" />
			<View style={styles.email}>
				<Icon name="email" color="greyBlue" testID="receipt-confirmation-email-icon" />
				<Text align="center">{formatMessage(messages.receiptConfirmationText)}</Text>
				<Typography align="center" color="text" fontWeight="semiBold">
					{clientEmail}
				</Typography>
			</View>
		</View>
	);
}

/**
 * The receipt and promotion carry their own top margin, so nothing has to be adjusted when one is
 * absent.
 */
const useStyles = buildThemedStyles((tokens) => ({
	receipt: { marginTop: tokens["space-large"] },
	email: {
		alignItems: "center",
		gap: tokens["space-small"],
		paddingTop: tokens["space-large"],
	},
	promotion: { marginTop: tokens["space-large"] },
}));
