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
import type { ChargeResult } from "./useProcessingPayment";

interface ChargeOutcomeOptions {
	collectPaymentData: CollectPaymentData;
	/** Without the tip. */
	paymentAmount: number;
	sessionId: string;
	setPhase: (phase: ChargePhase) => void;
}

/** The params for the outcome screen after an earlier payment turned out to be made. */
export const earlierPaymentParams = (
	collectPaymentData: CollectPaymentData,
	earlierPayment: EarlierPayment,
): ParamsOf<"PaymentOutcome"> => ({
	collectPaymentData,
	earlier: earlierPayment,
	paymentSuccessful: true,
	isOfflinePayment: false,
	balanceAdjustmentId: earlierPayment.paymentRecordId,
	paymentAmount: earlierPayment.amount,
	tipAmount: earlierPayment.tipAmount,
});

/** Returns a function that opens the outcome's screen after a card or an account was charged. */
export function useOpenChargeOutcome(options: ChargeOutcomeOptions) {
	const { finishPaymentFlow } = usePaymentFlow();
	const hasTips = useFlags().flagEnabled(FLAGS.TipsOnMobile);
	const [finishedCharge, setFinishedCharge] = useState<{
		method: SelectablePaymentMethods;
		result: ChargeResult;
	}>();

	const openOutcomeRef = useLatest((method: SelectablePaymentMethods, result: ChargeResult) => {
		const { collectPaymentData, paymentAmount, sessionId } = options;
		const { paymentRecordId, clientEmail } = result;
		const confirmationParams = {
			balanceAdjustmentId: paymentRecordId,
			sessionId,
			paymentMethod: method,
			paymentAmount: result.paidAmount ?? paymentAmount,
			tipAmount: result.paidTipAmount,
			collectPaymentData: clientEmail ? { ...collectPaymentData, clientEmail } : collectPaymentData,
		};
		const outcomeParams = { ...confirmationParams, isOfflinePayment: false };
		if (result.earlierPayment) {
			haptics.error();
			return finishPaymentFlow(
				PAYMENT_OUTCOME_ROUTE,
				earlierPaymentParams(collectPaymentData, result.earlierPayment),
			);
		}
		if (!paymentRecordId) {
			haptics.error();
			return open(PAYMENT_OUTCOME_ROUTE, {
				...outcomeParams,
				paymentSuccessful: false,
				paymentOutcomeMessage: result.errorMessage,
				isUnclear: result.isUnclear,
				isSettled: result.isSettled,
			});
		}
		haptics.success();
		// At the point of sale, the outcome screen asks for the receipt's details.
		if (hasTips && currentLayout() !== "pointOfSale")
			finishPaymentFlow(PAYMENT_CONFIRMATION_ROUTE, confirmationParams);
		else finishPaymentFlow(PAYMENT_OUTCOME_ROUTE, { ...outcomeParams, paymentSuccessful: true });
	});
	// A screen that is charging can't be left, so it has to render as finished first.
	useEffect(() => {
		if (finishedCharge) openOutcomeRef.current(finishedCharge.method, finishedCharge.result);
	}, [finishedCharge]);

	const { setPhase } = options;
	return useCallback(
		(method: SelectablePaymentMethods, result: ChargeResult) => {
			const isPaid = Boolean(result.paymentRecordId || result.earlierPayment);
			setPhase(isPaid ? "paid" : "idle");
			if (!result.isCancelled) setFinishedCharge({ method, result });
		},
		[setPhase],
	);
}
