/*
 * Shows a payment that failed or whose outcome is unknown, and offers ways to go on. Trying again
 * first waits for the newest balance, then either closes this screen or ends the whole flow. A
 * definite failure also lets the user return to the payment methods or request an online payment.
 * Both are withheld for an unclear outcome, because the payment may already have gone through.
 */
import { StackActions, useNavigation, useNavigationState } from "@react-navigation/native";
import { useIntl } from "react-intl";
import type { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { COLLECT_PAYMENT_ROUTE, type ParamsOf, POS_EXPERIMENT_ROUTE } from "@/navigation/routes";
import { Button, Text } from "@/tessaline";
import { PaymentEnd } from "../../components/PaymentEnd";
import { usePaymentFlow } from "../../hooks/usePaymentFlow";
import { messages } from "./messages";
import { RequestOnlinePayment } from "./RequestOnlinePayment";

interface FailedPaymentProps {
	outcome: ParamsOf<"PaymentOutcome">;
	/** Waits for the newest balance. Resolves to whether anything is left to pay. */
	waitForBalance: () => Promise<boolean>;
	/**
	 * Passed in by the parent, so clicks here are recorded for the same work object and session as
	 * the outcome.
	 */
	events: ReturnType<typeof useCollectPaymentTrackingEvents>;
}

/**
 * The title and heading are chosen as a pair; the incomplete text is the title here but the
 * heading for an unclear outcome.
 */
const failureTexts = {
	title: messages.paymentIncompleteTitle,
	heading: messages.paymentFailedHeading,
};
/** For an unknown outcome the heading says enough. */
const unclearTexts = { title: undefined, heading: messages.paymentIncompleteTitle };

/** Nothing was charged, or the outcome isn't known yet. Offers another try. */
export function FailedPayment({ outcome, waitForBalance, events }: FailedPaymentProps) {
	const { isUnclear, isOfflinePayment, paymentOutcomeMessage, collectPaymentData } = outcome;
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { closePaymentFlow } = usePaymentFlow();
	const closeScreen = useCloseScreen();
	// The flag stays on while the balance is awaited and puts the button in its loading state.
	const [tryAgain, isWaitingForBalance] = useOneAtATime(async () => {
		events.recordClickedTryAgainEvent();
		const isSomethingDue = await waitForBalance();
		// With nothing left to pay, returning to the previous screen would invite a second charge,
		// so the flow is closed instead.
		if (isSomethingDue) closeScreen();
		else closePaymentFlow();
	});

	/** The screen below on which the payment method was chosen. A sale that is paid by tap has no list of methods. */
	const methodScreen = useNavigationState(({ routes }) =>
		routes.some(({ name }) => name === COLLECT_PAYMENT_ROUTE)
			? COLLECT_PAYMENT_ROUTE
			: POS_EXPERIMENT_ROUTE,
	);
	const goBackToMethods = () => {
		events.recordClickedBackToPaymentMethodEvent();
		// Pops back to the existing method screen instead of opening another one. Merging with
		// undefined params leaves the params that screen already has.
		navigation.dispatch(StackActions.popTo(methodScreen, undefined, { merge: true }));
	};

	const { title, heading } = isUnclear ? unclearTexts : failureTexts;
	// Used only when the outcome brings no message of its own; an empty message falls back to it
	// as well. An offline payment was merely being recorded, so the card decline text would not
	// fit.
	const defaultReason = isOfflinePayment
		? messages.paymentFailedRecordedText
		: messages.paymentFailedSubText;
	return (
		<PaymentEnd
			outcome={isUnclear ? "unclear" : "failure"}
			title={title && formatMessage(title)}
			heading={formatMessage(heading)}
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
			<Text align="center">{paymentOutcomeMessage || formatMessage(defaultReason)}</Text>
			<RequestOnlinePayment
				isOfflinePayment={isOfflinePayment}
				isUnclear={isUnclear}
				collectPaymentData={collectPaymentData}
				onPress={events.recordClickedRequestOnlinePaymentEvent}
			/>
		</PaymentEnd>
	);
}
