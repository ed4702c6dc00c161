import { useMemo } from "react";
import { recordEvent } from "@/utils/analytics";
import { type PayableWorkObjectTypes, SelectablePaymentMethods } from "@/utils/payments";

const EVENT_NAME = "Interacted With Mobile Collect Payment Refresh Flow";

/** The steps of taking a payment, with the names under which they are recorded. */
export const CollectPaymentTrackingEventActions = {
	AcceptanceOfTermsOfServiceRequired: "Acceptance of Terms of Service Required",
	ChargeApproved: "Charge Approved",
	ClickedApproveAndCollectDepositLater: "Clicked Approve and Collect Deposit Later",
	ClickedApproveAndPay: "Clicked Approve and Pay",
	ClickedBackToPaymentMethod: "Clicked Back to Payment Method",
	ClickedCollectPayment: "Clicked Collect Payment",
	ClickedEditPaymentAmount: "Clicked Edit Payment Amount",
	ClickedRecordOfflinePayment: "Clicked Record Offline Payment",
	ClickedRequestOnlinePayment: "Clicked Request Online Payment",
	ClickedTryAgain: "Clicked Try Again",
	ClickedTipsOnMobileCardHeader: "Clicked Tips on Mobile Card Header",
	PaymentInitiated: "Payment Initiated",
	PaymentFailed: "Payment Failed",
	PaymentSuccessful: "Payment Successful",
	SelectedNewOfflinePaymentMethod: "Selected New Offline Payment Method",
	SelectedPaymentMethod: "Selected Payment Method",
	SelectedTipRate: "Selected Tip Rate",
	SetPaymentAmount: "Set Payment Amount",
	TermsOfServiceCancelled: "Terms Of Service Cancelled",
	ViewedCollectPaymentScreen: "Viewed Collect Payment Screen",
	ViewedPaymentOutcomeScreen: "Viewed Payment Outcome Screen",
	ViewedPaymentReviewScreen: "Viewed Payment Review Screen",
	ViewedPaymentConfirmationScreen: "Viewed Payment Confirmation Screen",
	ViewedEnterCardDetailsScreen: "Viewed Enter Card Details Screen",
	ViewedPaymentSummaryScreen: "Viewed Payment Summary Screen",
	ViewedRecordOfflinePaymentScreen: "Viewed Record Offline Payment Screen",
	ViewedNonAdminTapToPayOverlay: "Viewed Non-Admin Tap to Pay Overlay",
	ViewedNfcDisabledOverlay: "Viewed NFC Disabled Overlay",
	ViewedLocationPermissionOverlay: "Viewed Location Permission Overlay",
} as const;
type Action = keyof typeof CollectPaymentTrackingEventActions;
type Method = SelectablePaymentMethods;

const paymentMethodKey = (method: Method): string => {
	const entry = Object.entries(SelectablePaymentMethods).find(([, value]) => value === method);
	return entry ? entry[0] : method;
};

function methodAttributes(method: Method) {
	const methodKey = paymentMethodKey(method);
	return {
		payment_method: methodKey,
		payment_type: methodKey.startsWith("BPAY") ? "brisko_payments" : "offline_payment",
	};
}

/**
 * The event recorders for one attempt to take a payment. The press that starts it creates the session id and
 * calls this directly; screens that receive the id use the hook.
 */
export function collectPaymentRecorders(
	workObjectType: PayableWorkObjectTypes,
	workObjectId: string | undefined,
	paymentSessionId: string,
) {
	const record = (action: Action, attributes?: Record<string, string>) =>
		recordEvent({
			name: EVENT_NAME,
			customAttributes: {
				action: CollectPaymentTrackingEventActions[action],
				work_object_type: workObjectType,
				work_object_id: workObjectId ?? "",
				payment_session_id: paymentSessionId,
				...attributes,
			},
			sendToAmplitude: true,
		});
	return {
		recordAcceptanceOfTermsOfServiceRequiredEvent: () =>
			record("AcceptanceOfTermsOfServiceRequired"),
		recordClickedApproveAndCollectDepositLaterEvent: () =>
			record("ClickedApproveAndCollectDepositLater"),
		recordClickedApproveAndPayEvent: () => record("ClickedApproveAndPay"),
		recordClickedBackToPaymentMethodEvent: () => record("ClickedBackToPaymentMethod"),
		recordClickedCollectPaymentEvent: () => record("ClickedCollectPayment"),
		recordClickedEditPaymentAmountEvent: () => record("ClickedEditPaymentAmount"),
		recordClickedRequestOnlinePaymentEvent: () => record("ClickedRequestOnlinePayment"),
		recordClickedTryAgainEvent: () => record("ClickedTryAgain"),
		recordClickedTipsOnMobileCardHeaderEvent: () => record("ClickedTipsOnMobileCardHeader"),
		recordSetPaymentAmountEvent: () => record("SetPaymentAmount"),
		recordTermsOfServiceCancelledEvent: () => record("TermsOfServiceCancelled"),
		recordViewedCollectPaymentScreenEvent: () => record("ViewedCollectPaymentScreen"),
		recordViewedPaymentOutcomeScreenEvent: () => record("ViewedPaymentOutcomeScreen"),
		recordViewedPaymentReviewScreenEvent: () => record("ViewedPaymentReviewScreen"),
		recordViewedPaymentConfirmationScreenEvent: () => record("ViewedPaymentConfirmationScreen"),
		recordViewedEnterCardDetailsScreenEvent: () => record("ViewedEnterCardDetailsScreen"),
		recordViewedPaymentSummaryScreenEvent: () => record("ViewedPaymentSummaryScreen"),
		recordViewedRecordOfflinePaymentScreenEvent: () => record("ViewedRecordOfflinePaymentScreen"),
		recordViewedNonAdminTapToPayOverlayEvent: () => record("ViewedNonAdminTapToPayOverlay"),
		recordViewedNfcDisabledOverlayEvent: () => record("ViewedNfcDisabledOverlay"),
		recordViewedLocationPermissionOverlayEvent: () => record("ViewedLocationPermissionOverlay"),
		recordPaymentInitiatedEvent: (method: Method) =>
			record("PaymentInitiated", methodAttributes(method)),
		recordChargeApprovedEvent: (method: Method) =>
			record("ChargeApproved", methodAttributes(method)),
		recordPaymentSuccessfulEvent: (method: Method) =>
			record("PaymentSuccessful", methodAttributes(method)),
		recordPaymentFailedEvent: (method: Method) => record("PaymentFailed", methodAttributes(method)),
		recordSelectedPaymentMethodEvent: (method: Method) =>
			record("SelectedPaymentMethod", methodAttributes(method)),
		recordClickedRecordOfflinePaymentEvent: (method: Method) =>
			record("ClickedRecordOfflinePayment", methodAttributes(method)),
		recordSelectedNewOfflinePaymentMethodEvent: (
			method: Method,
			previousMethod: Method | undefined,
		) =>
			record("SelectedNewOfflinePaymentMethod", {
				...methodAttributes(method),
				...(previousMethod && { previous_payment_method: paymentMethodKey(previousMethod) }),
			}),
		/** `rate` is a rate's key, or "Custom". */
		recordSelectedTipRateEvent: (rate: string) => record("SelectedTipRate", { tip_rate: rate }),
	};
}

export const useCollectPaymentTrackingEvents = (
	workObjectType: PayableWorkObjectTypes,
	workObjectId: string | undefined,
	paymentSessionId: string,
) =>
	useMemo(
		() => collectPaymentRecorders(workObjectType, workObjectId, paymentSessionId),
		[workObjectType, workObjectId, paymentSessionId],
	);
