import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { FINANCED_FRAGMENT, LineItemFragment, LineItemImageFragment } from "@/graphql/documents";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { useAuthorize } from "@/providers/Authorization";
import type { JobCreateQuoteDocument, JobCreateQuoteQuery } from "./useJobCreateQuote.generated";

/** The data that a job copies from its quote. */
const JOB_CREATE_QUOTE: JobCreateQuoteDocument = gql`
	query JobCreateQuote($quoteId: EncodedId!, $canViewPricing: Boolean!) {
		quote(id: $quoteId) {
			id
			title
			client {
				id
			}
			property {
				id
			}
			salesperson {
				id
			}
			amounts @include(if: $canViewPricing) {
				total
			}
			lineItems(approvedLineItems: false) @whole {
				nodes {
					...LineItem
					image {
						...LineItemImage
					}
					unitCost @include(if: $canViewPricing)
					optional
					recommended
				}
			}
			choiceSets @whole {
				nodes {
					id
					selectedOption {
						__typename
						...LineItem
						image {
							...LineItemImage
						}
						unitCost @include(if: $canViewPricing)
					}
				}
			}
			consumerFinancing {
				...FinancedFragment
			}
			progressInvoicingSchedule {
				id
				scheduledInvoices {
					nodes {
						id
					}
				}
			}
		}
	}
	${LineItemFragment}
	${LineItemImageFragment}
	${FINANCED_FRAGMENT}
`;

export type JobCreateQuote = NonNullable<JobCreateQuoteQuery["quote"]>;

export function useFreshJobCreateQuote(quoteId = "") {
	const canViewPricing = useAuthorize().can("viewPricing");
	const fetchQuery = useFetchNewest(JOB_CREATE_QUOTE, { quoteId, canViewPricing });
	return async () => {
		const data = await fetchQuery();
		return data?.quote ?? undefined;
	};
}

export function useJobCreateQuote(quoteId = "") {
	const canViewPricing = useAuthorize().can("viewPricing");
	const { data, error, loading, refetch } = useQuery(JOB_CREATE_QUOTE, {
		variables: { quoteId, canViewPricing },
		// The quote may have changed since its screen loaded it.
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
		skip: !quoteId,
	});
	return { quote: data?.quote ?? undefined, error, loading, refetch };
}
