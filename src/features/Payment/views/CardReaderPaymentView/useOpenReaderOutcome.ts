/*
 * Watches the state of a card payment and leaves the reader's screen when the payment succeeds,
 * turns out to have been made earlier, or fails. Three effects, one for each outcome, record the
 * result for tracking and then call the matching function, which picks the next screen. Success
 * waits while "Approved!" is shown; the other two act at once. Whether collectPaymentData is
 * present decides between the outcome screens and the older flow.
 */
import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useIntl } from "react-intl";
import {
	collectPaymentRecorders,
	PaymentCollectionResult,
	useMobilePaymentsTrackingEvents,
} from "@/features/BriskoPayments";
import {
	currentLayout,
	navigateBack,
	PAYMENT_CONFIRMATION_ROUTE,
	PAYMENT_DETAILS_ROUTE,
	PAYMENT_OUTCOME_ROUTE,
	type ParamsOf,
} from "@/navigation/routes";
import { haptics } from "@/platform/haptics";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useLatest } from "@/utils/useLatest";
import {
	isCancelled,
	isPaymentComplete,
	type PaymentReaderState,
	TERMS_CANCELLED_CODE,
} from "../../cardReader/paymentReaderState";
import { useBriskoLogging } from "../../hooks";
import { earlierPaymentParams } from "../../hooks/useOpenChargeOutcome";
import { usePaymentFlow } from "../../hooks/usePaymentFlow";
import { SelectablePaymentMethods as Methods } from "../../utils";
import { getFailureText } from "./getFailureText";

/** How long "Approved!" is shown. */
const APPROVED_SCREEN_MS = 1500;

/** Opens the screen that follows the payment, once for each outcome. */
export function useOpenReaderOutcome(
	state: PaymentReaderState,
	// The older flow, with the payment overlay, has neither this data nor an outcome screen.
	{ modelId, route, paymentInfo, collectPaymentData }: ParamsOf<"CardReaderPayment">,
): void {
	const navigation = useNavigation();
	const { finishPaymentFlow } = usePaymentFlow();
	const { formatMessage } = useIntl();
	const { flagEnabled } = useFlags();
	const { recordFinishedEvent } = useMobilePaymentsTrackingEvents(route, modelId);
	const { isInErrorState, balanceAdjustmentId = "", errorMessage, errorCode } = state;
	const { recordErrorLog } = useBriskoLogging({ scope: "CardReaderPaymentView" });
	const { sessionId, amountToCharge } = paymentInfo;
	const paymentMethod = state.isPaymentMethodTapToPay
		? Methods.BPAY_TAP_TO_PAY
		: Methods.BPAY_READER;

	// The effects reach these functions through the ref, so new callbacks on a render don't have
	// to be dependencies. As dependencies they could run an effect again and record the same
	// payment twice.
	const latestActionsRef = useLatest({
		recordFinished: (result: PaymentCollectionResult) =>
			recordFinishedEvent(result, paymentMethod, sessionId),
		showSuccess() {
			if (!collectPaymentData) {
				// Replaces this screen, so that going back leads to the invoice and not to a finished reader.
				const params = { balanceAdjustmentId, sessionId, route };
				return navigation.dispatch(StackActions.replace(PAYMENT_DETAILS_ROUTE, params));
			}
			// `??` keeps a paid amount of 0 and falls back to the requested amount only if the
			// state has none.
			const outcomeParams = {
				balanceAdjustmentId,
				sessionId,
				paymentMethod,
				collectPaymentData,
				paymentAmount: state.paidAmount ?? amountToCharge,
				tipAmount: state.paidTipAmount,
			};
			// The confirmation screen needs both the flag and a layout other than pointOfSale;
			// otherwise the outcome screen opens.
			if (flagEnabled(FLAGS.TipsOnMobile) && currentLayout() !== "pointOfSale")
				return finishPaymentFlow(PAYMENT_CONFIRMATION_ROUTE, outcomeParams);
			finishPaymentFlow(PAYMENT_OUTCOME_ROUTE, {
				...outcomeParams,
				paymentSuccessful: true,
				isOfflinePayment: false,
			});
		},
		showEarlierPayment() {
			// Without that data this screen shows the earlier payment itself.
			if (collectPaymentData && state.earlierPayment)
				finishPaymentFlow(
					PAYMENT_OUTCOME_ROUTE,
					earlierPaymentParams(collectPaymentData, state.earlierPayment),
				);
		},
		// The log entry and the terms event come before the check for cancelling, because that
		// check leaves the function and they would be lost for a cancelled payment.
		showFailure() {
			if (errorMessage)
				recordErrorLog(errorMessage, {
					action: "performCollection",
					component: "view",
					isCollectPaymentsRefreshMobile: flagEnabled(FLAGS.CollectPaymentsRefreshMobile),
				});
			if (errorCode === TERMS_CANCELLED_CODE)
				collectPaymentRecorders(route, modelId, sessionId).recordTermsOfServiceCancelledEvent();
			// Cancelling is the user's own choice, so it leads back without an error vibration or
			// a failure screen.
			if (isCancelled(state)) return navigateBack();
			haptics.error();
			// Without this data no screen is opened, and the user stays here.
			if (!collectPaymentData) return;
			const params: ParamsOf<"PaymentOutcome"> = {
				sessionId,
				paymentMethod,
				collectPaymentData,
				paymentSuccessful: false,
				isOfflinePayment: false,
				paymentOutcomeMessage: getFailureText(state, formatMessage),
				isUnclear: state.isUnclear,
				isSettled: state.isSettled,
			};
			navigation.dispatch(StackActions.replace(PAYMENT_OUTCOME_ROUTE, params));
		},
	});

	const isComplete = isPaymentComplete(state);
	useEffect(() => {
		if (!isComplete) return;
		haptics.success();
		latestActionsRef.current.recordFinished(PaymentCollectionResult.Success);
		// The ref is read when the timer fires, not when it is set, so amounts that arrive during
		// the pause can still reach the next screen. The cleanup stops the timer if the user
		// leaves first.
		const timer = setTimeout(() => latestActionsRef.current.showSuccess(), APPROVED_SCREEN_MS);
		return () => clearTimeout(timer);
	}, [isComplete]);
	// Reduced to a boolean so that a new object for the same earlier payment doesn't run the
	// effect again.
	const hasEarlierPayment = Boolean(state.earlierPayment);
	useEffect(() => {
		if (!hasEarlierPayment) return;
		haptics.error();
		latestActionsRef.current.recordFinished(PaymentCollectionResult.Fail);
		latestActionsRef.current.showEarlierPayment();
	}, [hasEarlierPayment]);
	// Runs again only after the error has been cleared, so a second failure after a retry is
	// recorded as its own. A cancelled payment is recorded as Fail, too.
	useEffect(() => {
		if (!isInErrorState) return;
		latestActionsRef.current.recordFinished(PaymentCollectionResult.Fail);
		latestActionsRef.current.showFailure();
	}, [isInErrorState]);
}
