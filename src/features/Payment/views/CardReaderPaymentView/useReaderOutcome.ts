/*
 * Ends a card payment on the reader's screen by recording its result and opening whatever comes
 * next. Each of the three effects waits for one boolean of the state to turn true: complete, paid
 * earlier, or in error. Paid outcomes leave through endPaid when collectPaymentData is there,
 * while failures replace this screen with the outcome screen. Without that data, success opens the
 * payment's details and the other outcomes stay here, apart from cancelling, which goes back.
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
	TERMS_CANCELLED,
} from "../../cardReader/paymentReaderState";
import { useBriskoLogging } from "../../hooks";
import { earlierPaymentParams } from "../../hooks/useChargeEnd";
import { usePaymentFlow } from "../../hooks/usePaymentFlow";
import { SelectablePaymentMethods as Methods } from "../../utils";
import { explainFailure } from "./explainFailure";

/** How long "Approved!" is shown. */
const PAYMENT_COMPLETE_TRANSITION_TIMEOUT = 1500;

/** Opens the screen that follows the payment, once for each outcome. */
export function useReaderOutcome(
	state: PaymentReaderState,
	// The older flow, with the payment overlay, has neither this data nor an outcome screen.
	{ modelId, route, paymentInfo, collectPaymentData: data }: ParamsOf<"CardReaderPayment">,
): void {
	const navigation = useNavigation();
	const { endPaid } = usePaymentFlow();
	const { formatMessage } = useIntl();
	const { flagEnabled } = useFlags();
	const { recordFinishedEvent } = useMobilePaymentsTrackingEvents(route, modelId);
	const { isInErrorState, balanceAdjustmentId = "", errorMessage, errorCode } = state;
	const { recordErrorLog } = useBriskoLogging({ scope: "CardReaderPaymentView" });
	const { sessionId, amountToCharge } = paymentInfo;
	const paymentMethod = state.isPaymentMethodTapToPay
		? Methods.BPAY_TAP_TO_PAY
		: Methods.BPAY_READER;

	// Holds the actions behind a ref so that the effects can depend on their boolean alone. The
	// functions use props and state that may change between renders, and listing them would repeat
	// the vibration and the tracking.
	const latest = useLatest({
		finish: (result: PaymentCollectionResult) =>
			recordFinishedEvent(result, paymentMethod, sessionId),
		showSuccess() {
			if (!data) {
				// Replaces this screen, so that going back leads to the invoice and not to a finished reader.
				const params = { balanceAdjustmentId, sessionId, route };
				return navigation.dispatch(StackActions.replace(PAYMENT_DETAILS_ROUTE, params));
			}
			// Shared by both screens for a paid outcome. If 50 was requested and the state reports
			// 55 as paid, 55 is passed on; 50 is used only while paidAmount is null or undefined.
			const paid = {
				balanceAdjustmentId,
				sessionId,
				paymentMethod,
				collectPaymentData: data,
				paymentAmount: state.paidAmount ?? amountToCharge,
				tipAmount: state.paidTipAmount,
			};
			// On the pointOfSale layout the outcome screen opens even with the flag on.
			if (flagEnabled(FLAGS.TipsOnMobile) && currentLayout() !== "pointOfSale")
				return endPaid(PAYMENT_CONFIRMATION_ROUTE, paid);
			endPaid(PAYMENT_OUTCOME_ROUTE, { ...paid, paymentSuccessful: true, isOfflinePayment: false });
		},
		showEarlier() {
			// Without that data this screen shows the earlier payment itself.
			if (data && state.earlier)
				endPaid(PAYMENT_OUTCOME_ROUTE, earlierPaymentParams(data, state.earlier));
		},
		showFailure() {
			if (errorMessage)
				recordErrorLog(errorMessage, {
					action: "performCollection",
					component: "view",
					isCollectPaymentsRefreshMobile: flagEnabled(FLAGS.CollectPaymentsRefreshMobile),
				});
			// Declined terms get an event of their own, besides the Fail that the effect has
			// already recorded.
			if (errorCode === TERMS_CANCELLED)
				collectPaymentRecorders(route, modelId, sessionId).recordTermsOfServiceCancelledEvent();
			// Has to stay below the logging and above the vibration: a cancelled payment is still
			// logged if it has a message, but it doesn't feel like an error to the user.
			if (isCancelled(state)) return navigateBack();
			haptics.error();
			if (!data) return;
			// isUnclear and isSettled are handed on beside the text, so the outcome screen gets
			// more than a plain failure to go by.
			const params: ParamsOf<"PaymentOutcome"> = {
				sessionId,
				paymentMethod,
				collectPaymentData: data,
				paymentSuccessful: false,
				isOfflinePayment: false,
				paymentOutcomeMessage: explainFailure(state, formatMessage),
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
		// The result is recorded at once and not with the timer, so it counts even if the user
		// leaves within the 1.5 seconds.
		latest.current.finish(PaymentCollectionResult.Success);
		const timer = setTimeout(
			() => latest.current.showSuccess(),
			PAYMENT_COMPLETE_TRANSITION_TIMEOUT,
		);
		// Without this, the timer would still navigate after the screen is gone.
		return () => clearTimeout(timer);
	}, [isComplete]);
	// The effect needs to know only whether there is an earlier payment; depending on the object
	// would run it for each new copy.
	const isEarlier = Boolean(state.earlier);
	useEffect(() => {
		if (!isEarlier) return;
		haptics.error();
		latest.current.finish(PaymentCollectionResult.Fail);
		latest.current.showEarlier();
	}, [isEarlier]);
	useEffect(() => {
		if (!isInErrorState) return;
		// Recorded before showFailure, which may navigate away.
		latest.current.finish(PaymentCollectionResult.Fail);
		latest.current.showFailure();
	}, [isInErrorState]);
}
