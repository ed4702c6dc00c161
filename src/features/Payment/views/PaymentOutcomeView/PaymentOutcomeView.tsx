/*
 * Chooses which outcome to show from the route params and records the view and the result. Special
 * cases come first: an earlier payment, a payment for a previous sale, and a settled balance. Only
 * then does the success flag decide between the failed and the successful screen. The hooks run
 * before any of these returns, as React requires the same hooks in each render.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { currentLayout, useParams } from "@/navigation/routes";
import { useBalanceUpdate } from "../../hooks/useBalanceUpdate";
import { FailedPayment } from "./FailedPayment";
import { EarlierPaymentNotice, PreviousSaleNotice, SettledNotice } from "./notices";
import { SuccessfulPayment } from "./SuccessfulPayment";

/** Shows a payment's outcome from the params alone, so that a failed query can't hide it. */
export function PaymentOutcomeView() {
	const outcome = useParams("PaymentOutcome");
	const { paymentSuccessful, isUnclear, paymentMethod, sessionId } = outcome;
	const { workObjectType, workObjectId } = outcome.collectPaymentData;
	const events = useCollectPaymentTrackingEvents(workObjectType, workObjectId, sessionId ?? "");
	useFocusEffect(useCallback(() => events.recordViewedPaymentOutcomeScreenEvent(), [events]));
	useEffect(() => {
		// Without a method there is nothing to attribute the result to, so neither event is
		// recorded.
		if (!paymentMethod) return;
		if (paymentSuccessful) events.recordPaymentSuccessfulEvent(paymentMethod);
		else events.recordPaymentFailedEvent(paymentMethod);
	}, [events, paymentSuccessful, paymentMethod]);

	// A sale keeps the price that was typed for it.
	const mayHaveChanged = !paymentSuccessful && !isUnclear && currentLayout() !== "pointOfSale";
	// The flag is true only for a definite failure outside the point of sale layout. The returned
	// function is used by the failed screen alone, before another try.
	const waitForBalance = useBalanceUpdate(outcome.collectPaymentData, mayHaveChanged);

	// Tested before the success flag, so these notices appear whatever that flag says.
	if (outcome.earlier)
		return (
			<EarlierPaymentNotice
				payment={outcome.earlier}
				balanceAdjustmentId={outcome.balanceAdjustmentId}
				sessionId={sessionId}
			/>
		);
	if (outcome.earlierPaymentFor) return <PreviousSaleNotice {...outcome} />;
	if (outcome.isSettled) return <SettledNotice message={outcome.paymentOutcomeMessage ?? ""} />;
	if (!paymentSuccessful)
		return <FailedPayment outcome={outcome} waitForBalance={waitForBalance} events={events} />;
	return <SuccessfulPayment {...outcome} />;
}
