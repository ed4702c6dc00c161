import type { RefObject } from "react";
import { collectPaymentRecorders } from "@/features/BriskoPayments";
import { PayableWorkObjectTypes } from "@/features/Payment";
import { COLLECT_PAYMENT_ROUTE, open } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import type { ContentOverlayHandle } from "@/tessaline";
import type { Quote } from "./useQuoteQuery";

/** Collects a quote's deposit in an overlay or, in the newer flow, on separate screens. */
export function useDepositCollection(
	{ id, client, quoteStatus }: Pick<Quote, "id" | "client" | "quoteStatus">,
	overlayRef: RefObject<ContentOverlayHandle | null>,
): () => void {
	const { flagEnabled } = useFlags();
	const usesSeparateScreens = flagEnabled(FLAGS.CollectPaymentsRefreshMobile);
	return () => {
		if (!usesSeparateScreens) {
			overlayRef.current?.open();
			return;
		}
		const workObjectType = PayableWorkObjectTypes.QUOTE;
		const sessionId = randomUUID();
		collectPaymentRecorders(workObjectType, id, sessionId).recordClickedCollectPaymentEvent();
		open(COLLECT_PAYMENT_ROUTE, {
			workObjectId: id,
			workObjectType,
			clientId: client.id,
			quoteStatus,
			sessionId,
		});
	};
}
