import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { StripeProviderContextDocument } from "./useStripeProviderContextQuery.generated";

export const STRIPE_PROVIDER_CONTEXT_QUERY: StripeProviderContextDocument = gql`
	query stripeProviderContext {
		stripeProviderContext {
			publishableKey
			stripeAccountId
		}
	}
`;

/** What the card processor's library needs for the business's account. */
export function useStripeProviderContextQuery() {
	const { data, error, refetch } = useQuery(STRIPE_PROVIDER_CONTEXT_QUERY);
	return { data, error, refetch };
}
