import { collectPaymentRecorders } from "@/features/BriskoPayments";
import { PayableWorkObjectTypes } from "@/features/Payment";
import { COLLECT_PAYMENT_ROUTE, open } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import type { Quote } from "./useQuoteQuery";

/** Begins an attempt to take a quote's deposit, told apart from others by its session. */
export const useDepositCollection =
	({ id, client, quoteStatus }: Pick<Quote, "id" | "client" | "quoteStatus">) =>
	(): void => {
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
