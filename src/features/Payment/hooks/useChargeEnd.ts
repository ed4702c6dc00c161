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

/** The params for the outcome screen after an earlier payment turned out to be made. */
export const earlierPaymentParams = (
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

/** Opens the outcome's screen after a card or an account was charged. */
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
			return endPaid(
				PAYMENT_OUTCOME_ROUTE,
				earlierPaymentParams(collectPaymentData, ended.earlier),
			);
		}
		if (!paymentRecordId) {
			haptics.error();
			return open(PAYMENT_OUTCOME_ROUTE, {
				...outcome,
				paymentSuccessful: false,
				paymentOutcomeMessage: ended.errorMessage,
				isUnclear: ended.isUnclear,
				isSettled: ended.isSettled,
			});
		}
		haptics.success();
		// At the point of sale, the outcome screen asks for the receipt's details.
		if (hasTips && currentLayout() !== "pointOfSale") endPaid(PAYMENT_CONFIRMATION_ROUTE, shared);
		else endPaid(PAYMENT_OUTCOME_ROUTE, { ...outcome, paymentSuccessful: true });
	});
	// A screen that is charging can't be left, so it has to render as finished first.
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
