import { useMemo } from "react";

import { recordEvent } from "@/utils/analytics";
import { type PayableWorkObjectTypes, SelectablePaymentMethods } from "@/utils/payments";

const EVENT = "Interacted With Mobile Collect Payment Refresh Flow";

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

/** What is recorded with a step, besides the attempt that it belongs to. */
interface Details {
	PaymentInitiated: [method: Method];
	ChargeApproved: [method: Method];
	PaymentSuccessful: [method: Method];
	PaymentFailed: [method: Method];
	SelectedPaymentMethod: [method: Method];
	ClickedRecordOfflinePayment: [method: Method];
	SelectedNewOfflinePaymentMethod: [method: Method, previous: Method | undefined];
	/** A rate's key, or "Custom". */
	SelectedTipRate: [rate: string];
}
type DetailsOf<Key extends Action> = Key extends keyof Details ? Details[Key] : [];
type Recorders = {
	[Key in Action as `record${Key}Event`]: (...details: DetailsOf<Key>) => void;
};

const keyOf = (method: string): string =>
	Object.entries(SelectablePaymentMethods).find(([, value]) => value === method)?.[0] ?? method;

const describeMethod = (method: string, previous?: string) => ({
	payment_method: keyOf(method),
	payment_type: keyOf(method).startsWith("BPAY") ? "brisko_payments" : "offline_payment",
	...(previous && { previous_payment_method: keyOf(previous) }),
});

/**
 * The event recorders for one attempt to take a payment. The press that starts it creates the session id and
 * calls this directly; screens that receive the id use the hook.
 */
export function collectPaymentRecorders(
	workObjectType: PayableWorkObjectTypes,
	workObjectId: string | undefined,
	paymentSessionId: string,
): Recorders {
	const record = (action: Action, [detail, previous]: (string | undefined)[]) =>
		recordEvent({
			name: EVENT,
			customAttributes: {
				action: CollectPaymentTrackingEventActions[action],
				work_object_type: workObjectType,
				work_object_id: workObjectId ?? "",
				payment_session_id: paymentSessionId,
				...(detail &&
					(action === "SelectedTipRate" ? { tip_rate: detail } : describeMethod(detail, previous))),
			},
			sendToAmplitude: true,
		});
	const actions = Object.keys(CollectPaymentTrackingEventActions) as Action[];
	return Object.fromEntries(
		actions.map((action) => [
			`record${action}Event`,
			(...details: string[]) => record(action, details),
		]),
	) as unknown as Recorders;
}

export const useCollectPaymentTrackingEvents = (
	...[workObjectType, workObjectId, paymentSessionId]: Parameters<typeof collectPaymentRecorders>
): Recorders =>
	useMemo(
		() => collectPaymentRecorders(workObjectType, workObjectId, paymentSessionId),
		[workObjectType, workObjectId, paymentSessionId],
	);
