/*
 * Runs the charge for the chosen method and turns its result into a tracking event and haptic
 * feedback. The method is passed in at the call, while the amounts, card and offline details come
 * from the hook's options. The state of the attempt is held by useProcessingPayment and passed on
 * as the outcome, together with the function that resets it.
 */
import {
	PaymentCollectionResult,
	useMobilePaymentsTrackingEvents,
} from "@/features/BriskoPayments";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { haptics } from "@/platform/haptics";
import type { OfflinePaymentDetails } from "../../charging";
import { useBriskoLogging, useProcessingPayment } from "../../hooks";
import type {
	AddedCard,
	SelectablePaymentMethods as Methods,
	PayableWorkObjectTypes,
} from "../../utils";
import type { StoredMethod } from "./types";

interface SheetChargeOptions {
	workObjectId: string;
	workObjectType: PayableWorkObjectTypes;
	amount: number;
	amountDue: number;
	selectedCard?: StoredMethod;
	addedCard?: AddedCard;
	offlineDetails: OfflinePaymentDetails;
	/** Identifies this attempt in the log. */
	sessionId: string;
}

/** Charges or records the chosen payment, and reports how it ended. */
export function useSheetCharge({
	workObjectId,
	workObjectType,
	amount,
	amountDue,
	selectedCard,
	addedCard,
	offlineDetails,
	sessionId,
}: SheetChargeOptions) {
	const { recordFinishedEvent } = useMobilePaymentsTrackingEvents(workObjectType, workObjectId);
	const logger = useBriskoLogging({ scope: "PaymentOverlay", filterExpectedErrors: true });
	// Fills the place of the tip in the positional arguments below, because amountDue comes after
	// it.
	const tipAmount = undefined;
	const { paymentProcessingState, performCollection, resetPaymentProcessingState } =
		useProcessingPayment(
			offlineDetails,
			amount,
			workObjectId,
			workObjectType,
			logger,
			tipAmount,
			amountDue,
		);
	const [charge] = useOneAtATime(async (method: Methods) => {
		const result = await performCollection({
			selectedPaymentType: method,
			selectedCard,
			addedCard,
		});
		// Cancelling is neither success nor failure, so it leaves no event and no haptics. This
		// check has to come first, or a cancelled attempt without a record id would be counted as
		// failed.
		if (result.isCancelled) return;
		// The record id alone decides: a result that has none, and wasn't cancelled, counts as
		// failed.
		if (result.paymentRecordId) {
			recordFinishedEvent(PaymentCollectionResult.Success, method, sessionId);
			haptics.success();
		} else {
			recordFinishedEvent(PaymentCollectionResult.Fail, method, sessionId);
			haptics.error();
		}
	});
	return { charge, outcome: paymentProcessingState, resetOutcome: resetPaymentProcessingState };
}
