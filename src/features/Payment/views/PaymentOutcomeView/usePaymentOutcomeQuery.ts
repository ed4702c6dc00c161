import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { CollectPaymentData } from "../../types";
import { PayableWorkObjectTypes } from "../../utils";
import type { PaymentOutcomeDocument } from "./usePaymentOutcomeQuery.generated";

const PAYMENT_OUTCOME_QUERY: PaymentOutcomeDocument = gql`
	query PaymentOutcome(
		$quoteId: EncodedId!
		$invoiceId: EncodedId!
		$isQuote: Boolean!
		$isInvoice: Boolean!
	) {
		quote(id: $quoteId) @include(if: $isQuote) {
			id
			previewUrl
			property {
				id
			}
		}
		quoteBriskoPaymentsSetting: briskoPaymentsSetting(id: PAY_QUOTE_DEPOSITS)
			@include(if: $isQuote) {
			enabled
		}
		invoice(id: $invoiceId) @include(if: $isInvoice) {
			id
			previewUrl
			properties {
				nodes {
					id
				}
			}
		}
		invoiceBriskoPaymentsSetting: briskoPaymentsSetting(id: PAY_INVOICES)
			@include(if: $isInvoice) {
			enabled
		}
	}
`;

/** The data needed to ask the client for an online payment instead. */
export function usePaymentOutcomeQuery(
	{ workObjectId, workObjectType }: CollectPaymentData,
	skip: boolean,
) {
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	const { data } = useQuery(PAYMENT_OUTCOME_QUERY, {
		fetchPolicy: "no-cache",
		skip,
		variables: { quoteId: workObjectId, invoiceId: workObjectId, isQuote: !isInvoice, isInvoice },
	});
	if (isInvoice)
		return {
			previewUrl: data?.invoice?.previewUrl ?? "",
			allowPortelloPayments: data?.invoiceBriskoPaymentsSetting?.enabled === true,
			propertyIds: data?.invoice?.properties.nodes.map(({ id }) => id) ?? [],
		};
	const property = data?.quote?.property;
	return {
		previewUrl: data?.quote?.previewUrl ?? "",
		allowPortelloPayments: data?.quoteBriskoPaymentsSetting?.enabled === true,
		propertyIds: property ? [property.id] : [],
	};
}
