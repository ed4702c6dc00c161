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

/** Logged if the service has saved no card and gives no reason. */
const NOT_SAVED_ERROR =
	"Backend returned a placeholder response. This means there was an error saving the payment method to file. Check server logs for the cause.";

export interface PayingClient {
	clientId: string;
	billingAddress?: BillingAddress | null;
	/** The business's public key at the card processor. */
	stripeKey: string;
}

interface CreatedMethod {
	card: EnteredCard;
	cardholderName: string;
	/** The card processor's id for it. */
	stripeId: string;
	/** Set once the card is on the client's file. */
	savedCard?: CardDetails;
}

/**
 * Creates a payment method from the card in the processor's field, and keeps it on the client's file if wanted. A card
 * is saved only once, whatever is tried again. Rejects if no payment method was created.
 */
export function useStripePaymentCreation() {
	const { paymentMethodCreate } = usePaymentMethodCreate();
	const { recordErrorLog } = useBriskoLogging({ scope: "useStripePaymentCreation", scopeContext });
	/** The method of the last attempt, if a new one can use it again. */
	const createdMethodRef = useRef<CreatedMethod>(undefined);

	const createPaymentMethod = useCallback(
		async (
			{ card, name, keepCardOnFile }: CardFormData,
			client: PayingClient,
		): Promise<AddedCard> => {
			if (!card) throw new Error("No card was entered");
			const cardholderName = name?.trim() ?? "";
			let method = createdMethodRef.current;
			if (!method || method.card !== card || method.cardholderName !== cardholderName) {
				const stripeId = await cardEntry.createPaymentMethod(
					{ publishableKey: client.stripeKey },
					{ name: cardholderName, address: mapClientAddressToStripe(client.billingAddress) },
				);
				method = { card, cardholderName, stripeId };
				createdMethodRef.current = method;
			}

			if (keepCardOnFile && !method.savedCard) {
				const { data } = await paymentMethodCreate(client.clientId, {
					defaultMethod: true,
					stripePaymentMethodId: method.stripeId,
					vaultOrigin: VaultOrigin.API_ORIGIN,
				});
				const payload = data?.briskoPaymentsPaymentMethodCreate;
				const savedCard = payload?.briskoPaymentsPaymentMethod;
				const userError = payload?.userErrors?.[0];
				if (!savedCard || userError) throw new Error(userError?.message ?? NOT_SAVED_ERROR);
				method.savedCard = savedCard;
			}

			const { savedCard, stripeId } = method;
			// The processor accepts a method that isn't on file for a single charge, even if that is declined.
			if (!savedCard) createdMethodRef.current = undefined;
			return {
				paymentMethod: convertToCreditCardPaymentMethod(
					savedCard ?? buildBriskoPaymentsPaymentMethod(card, false),
				),
				stripeId,
				keepCardOnFile: Boolean(savedCard),
			};
		},
		[paymentMethodCreate],
	);

	return useCallback(
		async (cardFormData: CardFormData, client: PayingClient): Promise<AddedCard> => {
			try {
				return await createPaymentMethod(cardFormData, client);
			} catch (failure) {
				const error = (failure as Error).message || "Caught unknown exception";
				recordErrorLog("Error saving payment method to file", {
					action: "createStripePaymentMethod",
					error,
				});
				recordError(error);
				throw failure;
			}
		},
		[createPaymentMethod, recordErrorLog],
	);
}
