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
	INVOICE_REVIEW_ROUTE,
	navigateBack,
	open,
	type ParamsOf,
	POS_EXPERIMENT_ROUTE,
	QUOTE_REVIEW_ROUTE,
	useParams,
} from "@/navigation/routes";
import { Button, buildThemedStyles, Divider, Icon, Text, Typography } from "@/tessaline";
import { decodedId } from "@/utils/encodedId";
import { lastSale } from "@/utils/lastSale";
import { sumAmounts } from "@/utils/workObjectAmounts";
import { messages as chargingMessages } from "../../charging/messages";
import { PaymentEnd } from "../../components/PaymentEnd";
import { messages as endMessages } from "../../components/PaymentEnd/messages";
import { useEarlierTexts } from "../../hooks";
import { usePaymentFlow } from "../../hooks/usePaymentFlow";
import { useTodaysBalance } from "../../hooks/useTodaysBalance";
import { PayableWorkObjectTypes } from "../../utils";
import { messages } from "./messages";
import { usePaymentOutcomeQuery } from "./usePaymentOutcomeQuery";

type Outcome = ParamsOf<"PaymentOutcome">;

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
	const isOpen = useTodaysBalance(outcome.collectPaymentData, mayHaveChanged);
	const navigation = useNavigation();
	/** The screen below on which the way to pay was chosen. A sale that is paid by tap has no list of them. */
	const choice = useNavigationState(({ routes }) =>
		routes.some(({ name }) => name === COLLECT_PAYMENT_ROUTE)
			? COLLECT_PAYMENT_ROUTE
			: POS_EXPERIMENT_ROUTE,
	);
	const { leave } = usePaymentFlow();
	const close = useCloseScreen();
	const [tryAgain, isAsking] = useOneAtATime(async () => {
		events.recordClickedTryAgainEvent();
		if (await isOpen()) close();
		else leave();
	});
	const { describe } = useEarlierTexts();
	if (outcome.earlier) {
		const { heading, text } = describe(outcome.earlier);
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
		const close = outcome.isEarlierSale ? navigateBack : leave;
		return (
			<PaymentEnd
				isPaid
				isNotice
				heading={formatMessage(chargingMessages.earlierHeading)}
				onClose={close}
				actions={<Button label={formatMessage(endMessages.doneButtonLabel)} onPress={close} />}
			>
				<Received {...outcome} />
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
				actions={<Button label={formatMessage(endMessages.doneButtonLabel)} onPress={leave} />}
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
							loading={isAsking}
							onPress={() => void tryAgain()}
						/>
						{isUnclear ? null : (
							<Button
								type="secondary"
								label={formatMessage(messages.backToPaymentMethodLabel)}
								onPress={() => {
									events.recordClickedBackToPaymentMethodEvent();
									navigation.dispatch(StackActions.popTo(choice, undefined, { merge: true }));
								}}
							/>
						)}
					</>
				}
			>
				<Reason {...outcome} />
				<RequestOnlinePayment
					{...outcome}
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
			<Received {...outcome} />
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

function Received({ isOfflinePayment, paymentAmount, tipAmount }: Outcome) {
	const { formatMessage } = useIntl();
	const amount = useCurrencyFormat()(sumAmounts([paymentAmount, tipAmount]));
	return (
		<Text align="center">
			{formatMessage(
				isOfflinePayment ? messages.paymentSuccessfulRecordedText : messages.paymentSuccessfulText,
				{
					paymentAmount: (
						<Typography key="amount" fontWeight="semiBold" color="text">
							{amount}
						</Typography>
					),
				},
			)}
		</Text>
	);
}

/** The receipt that was sent automatically. */
function ReceiptConfirmation({ isOfflinePayment, collectPaymentData }: Outcome) {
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

function Reason({ paymentOutcomeMessage, isOfflinePayment }: Outcome) {
	const { formatMessage } = useIntl();
	return (
		<Text align="center">
			{paymentOutcomeMessage ||
				formatMessage(
					isOfflinePayment ? messages.paymentFailedRecordedText : messages.paymentFailedSubText,
				)}
		</Text>
	);
}

/** Lets the client pay online later. Hidden while the payment may have been made already. */
function RequestOnlinePayment({
	isOfflinePayment,
	isUnclear = false,
	collectPaymentData,
	onPress,
}: Outcome & { onPress: () => void }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const isOut = isOfflinePayment || isUnclear;
	const review = usePaymentOutcomeQuery(collectPaymentData, isOut);
	if (isOut || !review.allowPortelloPayments) return null;
	const { workObjectId, workObjectType, clientId } = collectPaymentData;
	const { propertyIds, previewUrl } = review;
	const request = () => {
		onPress();
		if (workObjectType === PayableWorkObjectTypes.INVOICE) {
			// The client pays later, so the invoice stays when the sale is closed.
			lastSale.remove(workObjectId);
			return open(INVOICE_REVIEW_ROUTE, {
				id: decodedId(workObjectId),
				clientId: decodedId(clientId),
				propertyIds,
				preloadedPreviewUrl: previewUrl,
			});
		}
		open(QUOTE_REVIEW_ROUTE, {
			quoteId: workObjectId,
			clientId,
			propertyId: propertyIds[0],
			previewUrl,
		});
	};
	return (
		<View style={styles.request}>
			<Button
				type="tertiary"
				label={formatMessage(messages.requestOnlinePaymentLabel)}
				onPress={request}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	receipt: { marginTop: tokens["space-large"] },
	email: {
		alignItems: "center",
		gap: tokens["space-small"],
		paddingTop: tokens["space-large"],
	},
	promotion: { marginTop: tokens["space-large"] },
	request: { marginTop: tokens["space-large"] },
}));
