import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { insistOnNewest } from "@/graphql/submit";
import { invoicesOfJobs, invoicesOfQuote, readInvoices } from "@/modules/MadeFrom";
import { useAuthorize } from "@/providers/Authorization";
import type { BilledLinesQuery, BilledLinesQueryVariables } from "./useBilledLines.generated";

const BILLED_LINES: TypedDocumentNode<BilledLinesQuery, BilledLinesQueryVariables> = gql`
	query BilledLines($jobId: EncodedId!, $canViewPricing: Boolean!) {
		job(id: $jobId) {
			id
			client {
				id
			}
			property {
				id
				taxRate @include(if: $canViewPricing) {
					...TaxRateOfBilled
				}
			}
			quote {
				id
				createdAt
				taxRate @include(if: $canViewPricing) {
					...TaxRateOfBilled
				}
				discount @include(if: $canViewPricing) {
					rate
					type
				}
				unallocatedDepositRecords @whole {
					nodes {
						id
					}
				}
				lineItems(approvedLineItems: true) @whole {
					nodes {
						id
						name
						quantity
						unitPrice @include(if: $canViewPricing)
					}
				}
			}
			lineItems @whole {
				nodes {
					id
					name
					description
					quantity
					unitPrice @include(if: $canViewPricing)
					category
					taxable
				}
			}
		}
	}
	fragment TaxRateOfBilled on TaxRate {
		id
		name
		label
		tax
	}
`;

/** Asks the service for a job's lines, and for all invoices that bill them. */
export function useBilledLines() {
	const apollo = useApolloClient();
	const canViewPricing = useAuthorize().can("viewPricing");
	return async (jobId: string) => {
		const job = await insistOnNewest(async () => {
			const variables = { jobId, canViewPricing };
			const fetchPolicy = "no-cache";
			return (await apollo.query({ query: BILLED_LINES, variables, fetchPolicy })).data?.job;
		});
		const { id, quote, client } = job;
		const all = await readInvoices(apollo, client.id, canViewPricing);
		// The work may have been billed with its quote, before or while the job was made of it.
		const earlier = quote
			? invoicesOfQuote(all, quote.lineItems.nodes, new Date(quote.createdAt))
			: [];
		return { ...job, invoices: [...earlier, ...invoicesOfJobs(all, [id])] };
	};
}
