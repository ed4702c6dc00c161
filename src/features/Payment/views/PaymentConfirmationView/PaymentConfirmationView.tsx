/*
 * Shows a successful payment with its method, total, tip and any remaining invoice balance.
 * Amounts come from the route params, so they appear at once, while the payment method, the sent
 * state of the receipt and the balance come from the query. The receipt area either states that
 * the receipt was sent or offers a button that opens the email screen. The query result also
 * supplies the property ids which that screen is given.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { EmailTypes } from "@/graphql/enums";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { open, SEND_BY_EMAIL_ROUTE, useParams } from "@/navigation/routes";
import { Button, buildThemedStyles, ScreenReaderGroup, Text } from "@/tessaline";
import { sumAmounts } from "@/utils/workObjectAmounts";
import { PaymentEnd } from "../../components/PaymentEnd";
import { messages } from "./messages";
import { usePaymentConfirmationQuery } from "./usePaymentConfirmationQuery";

/**
 * Names this screen as the origin, both for the closing layout and for the email screen.
 */
const RECEIPT_SOURCE = "PAYMENT_CONFIRMATION";

/** The outcome of a payment with a tip. It shows what is known already, and adds the service's details once loaded. */
export function PaymentConfirmationView() {
	const params = useParams("PaymentConfirmation");
	const { collectPaymentData, balanceAdjustmentId, paymentMethod, sessionId } = params;
	const { workObjectType, workObjectId, clientId, clientEmail, autoSendEmailReceipt } =
		collectPaymentData;
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	// The session id is optional in the params, but the tracking hook is given a string in any
	// case.
	const events = useCollectPaymentTrackingEvents(workObjectType, workObjectId, sessionId ?? "");
	useFocusEffect(useCallback(() => events.recordViewedPaymentConfirmationScreenEvent(), [events]));
	useEffect(() => {
		// Without a payment method no success event is recorded. The effect depends on the method
		// and not on the query, so a refetch alone doesn't record the event again.
		if (paymentMethod) events.recordPaymentSuccessfulEvent(paymentMethod);
	}, [events, paymentMethod]);

	const { paymentRecord, isLoading, invoiceBalance, propertyIds } = usePaymentConfirmationQuery(
		collectPaymentData,
		balanceAdjustmentId,
	);
	const { tipAmount } = params;
	// Zero stands for nothing to show here: the total row is rendered only above zero, and the tip
	// row only for a tip that isn't zero or missing.
	const total = sumAmounts([params.paymentAmount, tipAmount]);
	const methodName = useMethodName(paymentRecord);
	const getSentReceiptText = () => {
		// An automatic receipt is decided from the params alone, without waiting for the query.
		// Otherwise the record's sentAt decides, and undefined makes the send button appear. None
		// of this is visible without a client email.
		if (autoSendEmailReceipt)
			return formatMessage(messages.receiptConfirmationText, { clientEmail });
		// The user chose whom to send it to, so the address isn't known.
		return paymentRecord?.sentAt ? formatMessage(messages.receiptSentText) : undefined;
	};
	const sentReceiptText = getSentReceiptText();
	const sendReceipt = () => {
		// The id serves as both attachment and workflow object, so without one there is nothing to
		// send and the press does nothing.
		if (!balanceAdjustmentId) return;
		open(SEND_BY_EMAIL_ROUTE, {
			attachmentId: balanceAdjustmentId,
			clientId,
			propertyIds,
			emailType: EmailTypes.BALANCE_ADJUSTMENT_RECEIPT_SENT,
			workflowObjectId: balanceAdjustmentId,
			sourceRoute: RECEIPT_SOURCE,
		});
	};
	return (
		<PaymentEnd
			outcome="success"
			heading={formatMessage(messages.paymentSuccessfulTitle)}
			balanceAdjustmentId={balanceAdjustmentId}
			sessionId={sessionId}
			source={RECEIPT_SOURCE}
		>
			{clientEmail ? (
				<View style={styles.receipt}>
					{sentReceiptText ? (
						<Text align="center">{sentReceiptText}</Text>
					) : (
						<Button
							type="tertiary"
							icon="email"
							label={formatMessage(messages.sendTheReceiptLabel)}
							onPress={sendReceipt}
						/>
					)}
				</View>
			) : null}
			<View style={styles.card}>
				<DetailRow label={messages.paymentMethodLabel} value={isLoading ? "" : methodName} />
				{total > 0 ? <DetailRow label={messages.totalLabel} value={formatCurrency(total)} /> : null}
				{tipAmount ? (
					<DetailRow label={messages.includesTipLabel} value={formatCurrency(tipAmount)} />
				) : null}
			</View>
			{invoiceBalance && invoiceBalance > 0 ? (
				<View style={[styles.card, styles.balance]}>
					<DetailRow label={messages.invoiceBalanceLabel} value={formatCurrency(invoiceBalance)} />
				</View>
			) : null}
		</PaymentEnd>
	);
}

type PaymentRecord = ReturnType<typeof usePaymentConfirmationQuery>["paymentRecord"];

/** "MasterCard" becomes "Master Card". */
const formatBrandName = (brand: string) => brand.replace(/(?<=[a-z])(?=[A-Z])/g, " ");

/**
 * Builds the text of the payment method row from the loaded record. Undefined makes DetailRow drop
 * the row, which happens for records without last digits, such as cash-like or cheque payments. A
 * card with brand "MasterCard" and digits "4242" gives "Master Card 4242".
 */
function useMethodName(record: PaymentRecord): string | undefined {
	const { formatMessage } = useIntl();
	if (!record || !("lastDigits" in record) || !record.lastDigits) return undefined;
	// Of the two record types that have lastDigits, only the card one selects brand, so its
	// absence means a bank payment. The check looks at the field's presence, because brand itself
	// can be null on a card.
	if (!("brand" in record))
		return `${formatMessage(messages.achPaymentMethodLabel)} ${record.lastDigits}`;
	return record.brand ? `${formatBrandName(record.brand)} ${record.lastDigits}` : "";
}

interface DetailRowProps {
	/**
	 * Takes a message descriptor and not a text, so the row translates it itself.
	 */
	label: (typeof messages)[keyof typeof messages];
	/** The row is left out without a value, and empty while it is loading. */
	value?: string;
}

function DetailRow({ label, value }: DetailRowProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	// Compares with undefined on purpose: an empty string must keep the row, or the card would
	// change height once the method has loaded.
	if (value === undefined) return null;
	return (
		<ScreenReaderGroup>
			<View style={styles.row} accessible>
				<Text variation="subdued">{formatMessage(label)}</Text>
				<View style={styles.value}>
					<Text align="end" emphasis="strong" adjustsFontSizeToFit>
						{value}
					</Text>
				</View>
			</View>
		</ScreenReaderGroup>
	);
}

/**
 * The balance style is applied after the card style and overrides its border, leaving a filled box
 * without an outline.
 */
const useStyles = buildThemedStyles((tokens) => ({
	receipt: { marginBottom: tokens["space-base"] },
	card: {
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-base"],
		padding: tokens["space-base"],
		gap: tokens["space-slim"],
	},
	balance: {
		marginTop: tokens["space-small"],
		borderWidth: 0,
		backgroundColor: tokens["color-surface--background"],
	},
	row: { flexDirection: "row", gap: tokens["space-slim"] },
	value: { flex: 1 },
}));
