import { useMemo } from "react";
import { recordEvent } from "@/utils/analytics";
import type { PayableWorkObjectTypes, SelectablePaymentMethods } from "@/utils/payments";

const EVENT = "Interacted With Mobile Payments";

export const PaymentCollectionResult = { Success: "Success", Fail: "Fail" } as const;
export type PaymentCollectionResult =
	(typeof PaymentCollectionResult)[keyof typeof PaymentCollectionResult];

/** The event recorders for payments on one invoice or quote. */
export const useMobilePaymentsTrackingEvents = (
	workObjectType: PayableWorkObjectTypes,
	workObjectId: string,
) =>
	useMemo(() => {
		const record = (action: string, sessionId: string, details?: Record<string, string>) =>
			recordEvent({
				name: EVENT,
				customAttributes: {
					action,
					work_object_type: workObjectType,
					work_object_id: workObjectId,
					payment_session_id: sessionId,
					...details,
				},
				sendToAmplitude: true,
			});
		const recorder = (action: string) => (sessionId: string) => record(action, sessionId);
		return {
			recordOpenedMethodOverlayEvent: recorder("Opened Payment Method"),
			recordOpenedAmountOverlayEvent: recorder("Opened Payment Amount"),
			recordOpenedDetailsOverlayEvent: recorder("Opened Payment Details"),
			recordEmailedReceiptEvent: recorder("Emailed Receipt"),
			recordFinishedEvent: (
				result: PaymentCollectionResult,
				method: SelectablePaymentMethods,
				sessionId: string,
			) => record("Finished Payment", sessionId, { result, payment_method: method }),
		};
	}, [workObjectType, workObjectId]);
