/*
 * Loads the payment record along with the quote or invoice it was made for, and flattens the
 * answer for the confirmation screen. One query serves both kinds of work object, with flags
 * choosing the branch. The data is loaded again on focus, and an earlier answer stays in use until
 * a new one arrives.
 */
import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import type { CollectPaymentData } from "../../types";
import { PayableWorkObjectTypes } from "../../utils";
import type { PaymentConfirmationDocument } from "./usePaymentConfirmationQuery.generated";

const PAYMENT_CONFIRMATION_QUERY: PaymentConfirmationDocument = gql`
	query PaymentConfirmation(
		$quoteId: EncodedId!
		$invoiceId: EncodedId!
		$isQuote: Boolean!
		$isInvoice: Boolean!
		$balanceAdjustmentId: EncodedId!
	) {
		quote(id: $quoteId) @include(if: $isQuote) {
			id
			property {
				id
			}
		}
		invoice(id: $invoiceId) @include(if: $isInvoice) {
			id
			properties {
				nodes {
					id
				}
			}
			amounts {
				invoiceBalance
			}
		}
		paymentRecord(id: $balanceAdjustmentId) {
			__typename
			id
			sentAt
			... on BriskoPaymentsCreditCardPaymentRecord {
				brand
				lastDigits
				amount
				tipAmount
			}
			... on BriskoPaymentsACHPaymentRecord {
				bankName
				lastDigits
				amount
				tipAmount
			}
		}
	}
`;

/** The service's details of a payment that was just made. */
export function usePaymentConfirmationQuery(
	{ workObjectId, workObjectType }: CollectPaymentData,
	balanceAdjustmentId = "",
) {
	// Anything that isn't an invoice is queried as a quote.
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	// Bypasses the Apollo cache, so the balance and sentAt come from the service and not from
	// values stored before the payment.
	const { data, previousData, loading, refetch } = useQuery(PAYMENT_CONFIRMATION_QUERY, {
		fetchPolicy: "no-cache",
		variables: {
			quoteId: workObjectId,
			invoiceId: workObjectId,
			isQuote: !isInvoice,
			isInvoice,
			balanceAdjustmentId,
		},
	});
	// Shows a receipt that was sent from another screen.
	useRefetchOnFocus({ refetch, hasResult: !loading });
	// During a reload data can be undefined; previousData then prevents the rows from vanishing.
	const { invoice, quote, paymentRecord } = data ?? previousData ?? {};
	const propertiesOfQuote = quote?.property ? [quote.property] : [];
	// An invoice with an empty node list gives an empty list; the quote's property is used only
	// when there is no invoice.
	const properties = invoice?.properties.nodes ?? propertiesOfQuote;
	return {
		paymentRecord,
		isLoading: loading && !paymentRecord,
		invoiceBalance: invoice?.amounts?.invoiceBalance,
		propertyIds: properties.map(({ id }) => id),
	};
}
