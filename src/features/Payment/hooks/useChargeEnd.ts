import { useCallback, useEffect, useState } from "react";
import {
	currentLayout,
	open,
	PAYMENT_CONFIRMATION_ROUTE,
	PAYMENT_OUTCOME_ROUTE,
	type ParamsOf,
} from "@/navigation/routes";
import { haptics } from "@/platform/haptics";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useLatest } from "@/utils/useLatest";
import type { EarlierPayment } from "../charging";
import type { CollectPaymentData } from "../types";
import type { SelectablePaymentMethods } from "../utils";
import type { ChargePhase } from "./useBusyScreen";
import { usePaymentFlow } from "./usePaymentFlow";
import type { PaymentProcessingState } from "./useProcessingPayment";

interface ChargeEndOptions {
	collectPaymentData: CollectPaymentData;
	/** Without the tip. */
	paymentAmount: number;
	sessionId: string;
	setPhase: (phase: ChargePhase) => void;
}
type Ended = Omit<PaymentProcessingState, "isProcessingPayment">;

/** For the last screen, which then says what was paid before. */
export const toldAsEarlier = (
	collectPaymentData: CollectPaymentData,
	earlier: EarlierPayment,
): ParamsOf<"PaymentOutcome"> => ({
	collectPaymentData,
	earlier,
	paymentSuccessful: true,
	isOfflinePayment: false,
	balanceAdjustmentId: earlier.paymentRecordId,
	paymentAmount: earlier.amount,
	tipAmount: earlier.tipAmount,
});

/** Goes from the screen that charged a card or an account to the one that says how that went. */
export function useChargeEnd(options: ChargeEndOptions) {
	const { endPaid } = usePaymentFlow();
	const hasTips = useFlags().flagEnabled(FLAGS.TipsOnMobile);
	const [end, setEnd] = useState<{ method: SelectablePaymentMethods; ended: Ended }>();

	const show = useLatest((method: SelectablePaymentMethods, ended: Ended) => {
		const { collectPaymentData, paymentAmount, sessionId } = options;
		const { paymentRecordId, paidAmount = paymentAmount, paidTipAmount, clientEmail } = ended;
		const shared = {
			balanceAdjustmentId: paymentRecordId,
			sessionId,
			paymentMethod: method,
			paymentAmount: paidAmount,
			tipAmount: paidTipAmount,
			collectPaymentData: clientEmail ? { ...collectPaymentData, clientEmail } : collectPaymentData,
		};
		const outcome = { ...shared, isOfflinePayment: false };
		if (ended.earlier) {
			haptics.error();
			return endPaid(PAYMENT_OUTCOME_ROUTE, toldAsEarlier(collectPaymentData, ended.earlier));
		}
		if (!paymentRecordId) {
			haptics.error();
			return open(PAYMENT_OUTCOME_ROUTE, {
				...outcome,
				paymentSuccessful: false,
				paymentOutcomeMessage: ended.errorMessage,
				isUnclear: ended.isUnclear,
			});
		}
		haptics.success();
		// The point of sale asks there for what the receipt needs.
		if (hasTips && currentLayout() !== "pointOfSale") endPaid(PAYMENT_CONFIRMATION_ROUTE, shared);
		else endPaid(PAYMENT_OUTCOME_ROUTE, { ...outcome, paymentSuccessful: true });
	});
	// A screen that is charging can't be taken off the stack, so it has to hear first that it no longer is.
	useEffect(() => {
		if (end) show.current(end.method, end.ended);
	}, [end]);

	const { setPhase } = options;
	return useCallback(
		(method: SelectablePaymentMethods, ended: Ended) => {
			setPhase(ended.paymentRecordId || ended.earlier ? "paid" : "idle");
			if (!ended.isCancelled) setEnd({ method, ended });
		},
		[setPhase],
	);
}
