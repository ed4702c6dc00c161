import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { DefaultPaymentOptionsDocument } from "./useDefaultPaymentOptionsQuery.generated";

export const DEFAULT_PAYMENT_OPTIONS_QUERY: DefaultPaymentOptionsDocument = gql`
	query DefaultPaymentOptions {
		briskoPaymentsSettings {
			invoiceAllowPortelloAchPayments
			invoiceAllowPortelloCreditCardPayments
			quoteAllowPortelloAchPayments
			quoteAllowPortelloCreditCardPayments
		}
	}
`;

/** How clients may pay a new quote's deposit or a new invoice by default. May return cached settings while loading. */
export function useDefaultPaymentOptionsQuery(shouldSkip = false) {
	const { data, error, loading, refetch } = useQuery(DEFAULT_PAYMENT_OPTIONS_QUERY, {
		fetchPolicy: "cache-and-network",
		skip: shouldSkip,
	});
	return { data, error, loading, called: !shouldSkip, refetch };
}
