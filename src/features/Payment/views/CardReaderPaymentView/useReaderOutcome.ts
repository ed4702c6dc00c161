import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useIntl } from "react-intl";
import {
	PaymentCollectionResult,
	useMobilePaymentsTrackingEvents,
} from "@/features/BriskoPayments";
import {
	PAYMENT_CONFIRMATION_ROUTE,
	PAYMENT_DETAILS_ROUTE,
	PAYMENT_OUTCOME_ROUTE,
	type ParamsOf,
} from "@/navigation/routes";
import { haptics } from "@/platform/haptics";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useLatest } from "@/utils/useLatest";
import {
	isPaymentComplete,
	isPaymentError,
	type PaymentReaderState,
} from "../../cardReader/paymentReaderState";
import { useBriskoLogging } from "../../hooks";
import { SelectablePaymentMethods as Methods } from "../../utils";
import { messages } from "./messages";

/** How long "Approved!" stands. */
const PAYMENT_COMPLETE_TRANSITION_TIMEOUT = 1500;

/** Goes on to what comes after the payment, once for each outcome. */
export function useReaderOutcome(
	state: PaymentReaderState,
	{ modelId, route, paymentInfo, collectPaymentData }: ParamsOf<"CardReaderPayment">,
): void {
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	const { flagEnabled } = useFlags();
	const { recordFinishedEvent } = useMobilePaymentsTrackingEvents(route, modelId);
	const { currentStep, isInErrorState, balanceAdjustmentId, errorMessage } = state;
	const { recordErrorLog } = useBriskoLogging({ scope: "CardReaderPaymentView" });
	const { sessionId, amountToCharge } = paymentInfo;
	const isRefreshFlow = flagEnabled(FLAGS.CollectPaymentsRefreshMobile);

	// Whoever goes back from the next screen comes to the invoice, not to a reader that is done.
	const replaceWith = (name: string, params: object) =>
		navigation.dispatch(StackActions.replace(name, params));
	const told = {
		balanceAdjustmentId,
		sessionId,
		collectPaymentData,
		paymentMethod: Methods.BPAY_READER,
		isOfflinePayment: false,
	};
	const latest = useLatest({
		finish: (result: PaymentCollectionResult) =>
			recordFinishedEvent(result, Methods.BPAY_READER, sessionId),
		showSuccess() {
			if (!isRefreshFlow)
				return replaceWith(PAYMENT_DETAILS_ROUTE, { balanceAdjustmentId, sessionId, route });
			if (flagEnabled(FLAGS.TipsOnMobile)) return replaceWith(PAYMENT_CONFIRMATION_ROUTE, told);
			const success = { paymentSuccessful: true, paymentAmount: amountToCharge };
			replaceWith(PAYMENT_OUTCOME_ROUTE, { ...told, ...success });
		},
		showFailure() {
			if (errorMessage) recordErrorLog(errorMessage, { action: "performCollection" });
			if (!isRefreshFlow) return;
			const paymentOutcomeMessage = isPaymentError(currentStep)
				? undefined
				: formatMessage(messages.terminalErrorMessage);
			replaceWith(PAYMENT_OUTCOME_ROUTE, {
				...told,
				paymentSuccessful: false,
				paymentOutcomeMessage,
			});
		},
	});

	const isComplete = isPaymentComplete(state);
	useEffect(() => {
		if (!isComplete) return;
		haptics.success();
		latest.current.finish(PaymentCollectionResult.Success);
		const timer = setTimeout(
			() => latest.current.showSuccess(),
			PAYMENT_COMPLETE_TRANSITION_TIMEOUT,
		);
		return () => clearTimeout(timer);
	}, [isComplete]);
	useEffect(() => {
		if (!isInErrorState) return;
		haptics.error();
		latest.current.finish(PaymentCollectionResult.Fail);
		latest.current.showFailure();
	}, [isInErrorState]);
}
