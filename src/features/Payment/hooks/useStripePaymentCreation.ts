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
const NOT_SAVED_ERROR =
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
	const createdMethodRef = useRef<{
		card: EnteredCard;
		name: string;
		stripeId: string;
		savedCard?: CardDetails;
	}>(undefined);

	const createPaymentMethod = useCallback(
		async ({ card, name, keepCardOnFile }: CardFormData, client: PayingClient) => {
			const cardholderName = name?.trim() ?? "";
			if (!card) throw new Error("No card was entered");
			if (
				createdMethodRef.current?.card !== card ||
				createdMethodRef.current.name !== cardholderName
			) {
				const address = mapClientAddressToStripe(client.billingAddress);
				const processor = { publishableKey: client.stripeKey };
				const stripeId = await cardEntry.createPaymentMethod(processor, {
					name: cardholderName,
					address,
				});
				createdMethodRef.current = { card, name: cardholderName, stripeId };
			}
			const method = createdMethodRef.current;
			if (keepCardOnFile && !method.savedCard) {
				const { data } = await paymentMethodCreate(client.clientId, {
					defaultMethod: true,
					stripePaymentMethodId: method.stripeId,
					vaultOrigin: VaultOrigin.API_ORIGIN,
				});
				const { briskoPaymentsPaymentMethod: kept, userErrors } =
					data?.briskoPaymentsPaymentMethodCreate ?? {};
				if (!kept || userErrors?.length)
					throw new Error(userErrors?.[0]?.message ?? NOT_SAVED_ERROR);
				method.savedCard = kept;
			}
			// The processor accepts a method that isn't on file for a single charge, even if that is declined.
			if (!method.savedCard) createdMethodRef.current = undefined;
			const record = method.savedCard ?? buildBriskoPaymentsPaymentMethod(card, false);
			const paymentMethod = convertToCreditCardPaymentMethod(record);
			const added: AddedCard = {
				paymentMethod,
				stripeId: method.stripeId,
				keepCardOnFile: Boolean(method.savedCard),
			};
			return added;
		},
		[paymentMethodCreate],
	);
	return useCallback(
		(...card: Parameters<typeof createPaymentMethod>) =>
			createPaymentMethod(...card).catch((failure: Error) => {
				const error = failure.message || "Caught unknown exception";
				const action = "createStripePaymentMethod";
				recordErrorLog("Error saving payment method to file", { action, error });
				recordError(error);
				throw failure;
			}),
		[createPaymentMethod, recordErrorLog],
	);
}
