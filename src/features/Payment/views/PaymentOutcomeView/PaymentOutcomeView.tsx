import {
	StackActions,
	useFocusEffect,
	useNavigation,
	useNavigationState,
} from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { PaymentsPromotion } from "@/components/MarketingCard";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { CallToActionName } from "@/hooks/useCallToAction";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import {
	COLLECT_PAYMENT_ROUTE,
	currentLayout,
	navigateBack,
	type ParamsOf,
	POS_EXPERIMENT_ROUTE,
	useParams,
} from "@/navigation/routes";
import { Button, buildThemedStyles, Divider, Icon, Text, Typography } from "@/tessaline";
import { sumAmounts } from "@/utils/workObjectAmounts";
import { messages as chargingMessages } from "../../charging/messages";
import { PaymentEnd } from "../../components/PaymentEnd";
import { messages as endMessages } from "../../components/PaymentEnd/messages";
import { useEarlierPaymentTexts } from "../../hooks";
import { useBalanceUpdate } from "../../hooks/useBalanceUpdate";
import { usePaymentFlow } from "../../hooks/usePaymentFlow";
import { messages } from "./messages";
import { RequestOnlinePayment } from "./RequestOnlinePayment";

type OutcomeParams = ParamsOf<"PaymentOutcome">;

/** Shows a payment's outcome from the params alone, so that a failed query can't hide it. */
export function PaymentOutcomeView() {
	const outcome = useParams("PaymentOutcome");
	const { paymentSuccessful, isOfflinePayment, isUnclear, paymentMethod, sessionId } = outcome;
	const { workObjectType, workObjectId } = outcome.collectPaymentData;
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const events = useCollectPaymentTrackingEvents(workObjectType, workObjectId, sessionId ?? "");
	useFocusEffect(useCallback(() => events.recordViewedPaymentOutcomeScreenEvent(), [events]));
	useEffect(() => {
		if (!paymentMethod) return;
		if (paymentSuccessful) events.recordPaymentSuccessfulEvent(paymentMethod);
		else events.recordPaymentFailedEvent(paymentMethod);
	}, [events, paymentSuccessful, paymentMethod]);

	// A sale keeps the price that was typed for it.
	const mayHaveChanged = !paymentSuccessful && !isUnclear && currentLayout() !== "pointOfSale";
	const waitForBalance = useBalanceUpdate(outcome.collectPaymentData, mayHaveChanged);
	const navigation = useNavigation();
	/** The screen below on which the payment method was chosen. A sale that is paid by tap has no list of methods. */
	const methodScreen = useNavigationState(({ routes }) =>
		routes.some(({ name }) => name === COLLECT_PAYMENT_ROUTE)
			? COLLECT_PAYMENT_ROUTE
			: POS_EXPERIMENT_ROUTE,
	);
	const { closePaymentFlow } = usePaymentFlow();
	const closeScreen = useCloseScreen();
	const [tryAgain, isWaitingForBalance] = useOneAtATime(async () => {
		events.recordClickedTryAgainEvent();
		const isSomethingDue = await waitForBalance();
		if (isSomethingDue) closeScreen();
		else closePaymentFlow();
	});
	const goBackToMethods = () => {
		events.recordClickedBackToPaymentMethodEvent();
		navigation.dispatch(StackActions.popTo(methodScreen, undefined, { merge: true }));
	};
	const { describeEarlierPayment } = useEarlierPaymentTexts();
	if (outcome.earlier) {
		const { heading, text } = describeEarlierPayment(outcome.earlier);
		return (
			<PaymentEnd
				isPaid
				isNotice
				heading={heading}
				balanceAdjustmentId={outcome.balanceAdjustmentId}
				sessionId={sessionId}
			>
				<Text align="center">{text}</Text>
			</PaymentEnd>
		);
	}
	if (outcome.isEarlierSale || outcome.isFromBefore) {
		// The current sale stays open below an earlier one's outcome.
		const close = outcome.isEarlierSale ? navigateBack : closePaymentFlow;
		return (
			<PaymentEnd
				isPaid
				isNotice
				heading={formatMessage(chargingMessages.earlierHeading)}
				onClose={close}
				actions={<Button label={formatMessage(endMessages.doneButtonLabel)} onPress={close} />}
			>
				<ReceivedAmount {...outcome} />
				<Text align="center">
					{formatMessage(
						outcome.isEarlierSale ? chargingMessages.earlierSale : chargingMessages.fromBefore,
					)}
				</Text>
			</PaymentEnd>
		);
	}
	if (outcome.isSettled)
		return (
			<PaymentEnd
				isPaid
				isNotice
				heading={outcome.paymentOutcomeMessage ?? ""}
				actions={
					<Button label={formatMessage(endMessages.doneButtonLabel)} onPress={closePaymentFlow} />
				}
			/>
		);
	if (!paymentSuccessful)
		return (
			<PaymentEnd
				isPaid={false}
				isUnclear={isUnclear}
				// For an unknown outcome the heading says enough.
				title={isUnclear ? undefined : formatMessage(messages.paymentIncompleteTitle)}
				heading={formatMessage(
					isUnclear ? messages.paymentIncompleteTitle : messages.paymentFailedHeading,
				)}
				actions={
					<>
						<Button
							label={formatMessage(messages.tryAgainLabel)}
							loading={isWaitingForBalance}
							onPress={() => void tryAgain()}
						/>
						{isUnclear ? null : (
							<Button
								type="secondary"
								label={formatMessage(messages.backToPaymentMethodLabel)}
								onPress={goBackToMethods}
							/>
						)}
					</>
				}
			>
				<FailureReason {...outcome} />
				<RequestOnlinePayment
					isOfflinePayment={isOfflinePayment}
					isUnclear={isUnclear}
					collectPaymentData={outcome.collectPaymentData}
					onPress={events.recordClickedRequestOnlinePaymentEvent}
				/>
			</PaymentEnd>
		);
	return (
		<PaymentEnd
			isPaid
			title={formatMessage(messages.paymentCompleteTitle)}
			heading={formatMessage(
				isOfflinePayment ? messages.paymentRecordedHeading : messages.paymentSuccessfulHeading,
			)}
			balanceAdjustmentId={outcome.balanceAdjustmentId}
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

function ReceivedAmount({ isOfflinePayment, paymentAmount, tipAmount }: OutcomeParams) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const message = isOfflinePayment
		? messages.paymentSuccessfulRecordedText
		: messages.paymentSuccessfulText;
	return (
		<Text align="center">
			{formatMessage(message, {
				paymentAmount: (
					<Typography key="amount" fontWeight="semiBold" color="text">
						{formatCurrency(sumAmounts([paymentAmount, tipAmount]))}
					</Typography>
				),
			})}
		</Text>
	);
}

/** The receipt that was sent automatically. */
function ReceiptConfirmation({ isOfflinePayment, collectPaymentData }: OutcomeParams) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { autoSendEmailReceipt, clientEmail } = collectPaymentData;
	if (isOfflinePayment || !autoSendEmailReceipt || !clientEmail) return null;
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

function FailureReason({ paymentOutcomeMessage, isOfflinePayment }: OutcomeParams) {
	const { formatMessage } = useIntl();
	const defaultReason = isOfflinePayment
		? messages.paymentFailedRecordedText
		: messages.paymentFailedSubText;
	return <Text align="center">{paymentOutcomeMessage || formatMessage(defaultReason)}</Text>;
}

const useStyles = buildThemedStyles((tokens) => ({
	receipt: { marginTop: tokens["space-large"] },
	email: {
		alignItems: "center",
		gap: tokens["space-small"],
		paddingTop: tokens["space-large"],
	},
	promotion: { marginTop: tokens["space-large"] },
}));
