import { type RefObject, useCallback } from "react";
import { collectPaymentRecorders } from "@/features/BriskoPayments";
import { PayableWorkObjectTypes } from "@/features/Payment";
import { COLLECT_PAYMENT_ROUTE, open } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import type { ContentOverlayHandle } from "@/tessaline";

/** Takes a payment in an overlay or, in the newer flow, on separate screens. */
export function usePayHandler(
	invoiceId: string,
	clientId: string | undefined,
	overlayRef: RefObject<ContentOverlayHandle | null>,
) {
	const { flagEnabled } = useFlags();
	const hasPaymentScreens = flagEnabled(FLAGS.CollectPaymentsRefreshMobile);
	return useCallback(() => {
		if (!hasPaymentScreens) {
			overlayRef.current?.open();
			return;
		}
		if (!clientId) return;
		const workObjectType = PayableWorkObjectTypes.INVOICE;
		const sessionId = randomUUID();
		const paymentRecorders = collectPaymentRecorders(workObjectType, invoiceId, sessionId);
		paymentRecorders.recordClickedCollectPaymentEvent();
		open(COLLECT_PAYMENT_ROUTE, { workObjectId: invoiceId, workObjectType, clientId, sessionId });
	}, [invoiceId, clientId, hasPaymentScreens, overlayRef]);
}
