/*
 * Sends the mutation that stores a card for a client and returns the card's details as the server
 * holds them. The document's type comes from the generated file, so the fields selected here and
 * the types there have to change together.
 */
import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import type { VaultOrigin } from "@/graphql/enums";
import type { BriskoPaymentsPaymentMethodCreateDocument } from "./usePaymentMethodCreate.generated";

const PAYMENT_METHOD_CREATE: BriskoPaymentsPaymentMethodCreateDocument = gql`
	mutation BriskoPaymentsPaymentMethodCreate(
		$clientId: EncodedId!
		$input: BriskoPaymentsPaymentMethodCreateInput!
	) {
		briskoPaymentsPaymentMethodCreate(clientId: $clientId, input: $input) {
			briskoPaymentsPaymentMethod {
				uuid
				brand
				last4
				expiryMonth
				expiryYear
				expired
				expiringSoon
				fingerprint
				defaultMethod
			}
			userErrors {
				message
				path
			}
		}
	}
`;

interface NewMethod {
	defaultMethod: boolean;
	stripePaymentMethodId: string;
	vaultOrigin: VaultOrigin;
}

/** Keeps a card on the client's file. The card processor knows it already. */
export function usePaymentMethodCreate() {
	// With "no-cache" the new card isn't written to the Apollo cache, so a list shown elsewhere
	// doesn't gain it by itself.
	const [send] = useMutation(PAYMENT_METHOD_CREATE, { fetchPolicy: "no-cache" });
	// The promise also resolves when the server refuses the card with userErrors, so the caller
	// has to look into the result.
	const paymentMethodCreate = useCallback(
		(clientId: string, input: NewMethod) => send({ variables: { clientId, input } }),
		[send],
	);
	return { paymentMethodCreate };
}
