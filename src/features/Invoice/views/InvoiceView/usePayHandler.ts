import { useCallback } from "react";
import { collectPaymentRecorders } from "@/features/BriskoPayments";
import { PayableWorkObjectTypes } from "@/features/Payment";
import { COLLECT_PAYMENT_ROUTE, open } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";

/** Begins an attempt to take a payment: each press makes a new one, told apart by its session. */
export function usePayHandler(invoiceId: string, clientId: string | undefined) {
	return useCallback(() => {
		if (!clientId) return;
		const workObjectType = PayableWorkObjectTypes.INVOICE;
		const sessionId = randomUUID();
		collectPaymentRecorders(
			workObjectType,
			invoiceId,
			sessionId,
		).recordClickedCollectPaymentEvent();
		open(COLLECT_PAYMENT_ROUTE, { workObjectId: invoiceId, workObjectType, clientId, sessionId });
	}, [invoiceId, clientId]);
}
