import { useMemo } from "react";
import { recordEvent } from "@/utils/analytics";
import type { PayableWorkObjectTypes, SelectablePaymentMethods } from "@/utils/payments";

const EVENT_NAME = "Interacted With Mobile Payments";

export const PaymentCollectionResult = { Success: "Success", Fail: "Fail" } as const;
export type PaymentCollectionResult =
	(typeof PaymentCollectionResult)[keyof typeof PaymentCollectionResult];

/** The event recorders for payments on one invoice or quote. */
export const useMobilePaymentsTrackingEvents = (
	workObjectType: PayableWorkObjectTypes,
	workObjectId: string,
) =>
	useMemo(() => {
		const record = (action: string, sessionId: string, attributes?: Record<string, string>) =>
			recordEvent({
				name: EVENT_NAME,
				customAttributes: {
					action,
					work_object_type: workObjectType,
					work_object_id: workObjectId,
					payment_session_id: sessionId,
					...attributes,
				},
				sendToAmplitude: true,
			});
		return {
			recordOpenedMethodOverlayEvent: (sessionId: string) =>
				record("Opened Payment Method", sessionId),
			recordOpenedAmountOverlayEvent: (sessionId: string) =>
				record("Opened Payment Amount", sessionId),
			recordOpenedDetailsOverlayEvent: (sessionId: string) =>
				record("Opened Payment Details", sessionId),
			recordEmailedReceiptEvent: (sessionId: string) => record("Emailed Receipt", sessionId),
			recordFinishedEvent: (
				result: PaymentCollectionResult,
				method: SelectablePaymentMethods,
				sessionId: string,
			) => record("Finished Payment", sessionId, { result, payment_method: method }),
		};
	}, [workObjectType, workObjectId]);
