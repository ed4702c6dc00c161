import { useCallback, useRef } from "react";
import { VaultOrigin } from "@/graphql/enums";
import { cardEntry, type EnteredCard } from "@/platform/cardEntry";
import { recordError } from "@/utils/logging";
import type { CardFormData } from "../components/EnterCardDetails";
import { buildBriskoPaymentsPaymentMethod } from "../components/PaymentOverlay/buildBriskoPaymentsPaymentMethod";
import { usePaymentMethodCreate } from "../components/PaymentOverlay/usePaymentMethodCreate";
import type { BillingAddress } from "../types";
import {
	type AddedCard,
	type CardDetails,
	convertToCreditCardPaymentMethod,
	mapClientAddressToStripe,
} from "../utils";
import { useBriskoLogging } from "./useBriskoLogging";

const scopeContext = { component: "hook", isCollectPaymentsRefreshMobile: true };

/** Logged if the service has kept no card and gives no reason. */
const NOTHING_KEPT =
	"Backend returned a placeholder response. This means there was an error saving the payment method to file. Check server logs for the cause.";

export interface PayingClient {
	clientId: string;
	billingAddress?: BillingAddress | null;
	/** The business's public key at the card processor. */
	stripeKey: string;
}

/**
 * Creates a payment method from the card in the processor's field, and keeps it on the client's file if wanted. A card
 * is kept only once, whatever is tried again. Rejects if no payment method was created.
 */
export function useStripePaymentCreation() {
	const { paymentMethodCreate } = usePaymentMethodCreate();
	const { recordErrorLog } = useBriskoLogging({ scope: "useStripePaymentCreation", scopeContext });
	const made = useRef<{ of: EnteredCard; name: string; stripeId: string; kept?: CardDetails }>(
		undefined,
	);

	const create = useCallback(
		async ({ card, name, keepCardOnFile }: CardFormData, client: PayingClient) => {
			const holder = name?.trim() ?? "";
			if (!card) throw new Error("No card was entered");
			if (made.current?.of !== card || made.current.name !== holder) {
				const address = mapClientAddressToStripe(client.billingAddress);
				const processor = { publishableKey: client.stripeKey };
				const stripeId = await cardEntry.createPaymentMethod(processor, { name: holder, address });
				made.current = { of: card, name: holder, stripeId };
			}
			const method = made.current;
			if (keepCardOnFile && !method.kept) {
				const { data } = await paymentMethodCreate(client.clientId, {
					defaultMethod: true,
					stripePaymentMethodId: method.stripeId,
					vaultOrigin: VaultOrigin.API_ORIGIN,
				});
				const { briskoPaymentsPaymentMethod: kept, userErrors } =
					data?.briskoPaymentsPaymentMethodCreate ?? {};
				if (!kept || userErrors?.length) throw new Error(userErrors?.[0]?.message ?? NOTHING_KEPT);
				method.kept = kept;
			}
			// The processor accepts a method that isn't on file for a single charge, even if that is declined.
			if (!method.kept) made.current = undefined;
			const record = method.kept ?? buildBriskoPaymentsPaymentMethod(card, false);
			const paymentMethod = convertToCreditCardPaymentMethod(record);
			const added: AddedCard = {
				paymentMethod,
				stripeId: method.stripeId,
				keepCardOnFile: Boolean(method.kept),
			};
			return added;
		},
		[paymentMethodCreate],
	);
	return useCallback(
		(...card: Parameters<typeof create>) =>
			create(...card).catch((failure: Error) => {
				const error = failure.message || "Caught unknown exception";
				const action = "createStripePaymentMethod";
				recordErrorLog("Error saving payment method to file", { action, error });
				recordError(error);
				throw failure;
			}),
		[create, recordErrorLog],
	);
}
