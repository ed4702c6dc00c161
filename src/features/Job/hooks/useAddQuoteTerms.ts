import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useAuthorize } from "@/providers/Authorization";
import type { JobTermsDocument } from "./useAddQuoteTerms.generated";
import type { Job } from "./useJobQuery";

const JOB_TERMS: JobTermsDocument = gql`
	query JobTerms($jobId: EncodedId!, $canViewPricing: Boolean!) {
		job(id: $jobId) {
			id
			property {
				id
				taxRate {
					id
					name
					label
					tax
				}
			}
			quote {
				id
				taxRate {
					id
					name
					label
					tax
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
			}
		}
	}
`;

/**
 * Returns a function that adds what was agreed in the quote to a job whose screen leaves that out, since the user may
 * not see quotes. An invoice needs it all the same: the tax, the discount, and what the client has paid ahead.
 */
export function useAddQuoteTerms() {
	const apollo = useApolloClient();
	const { can } = useAuthorize();
	const canViewPricing = can("viewPricing");
	return async (job: Job) => {
		// The quote is null if the job has none, and undefined if the user may not see it.
		const hasQuoteTerms = job.quote === null || job.quote?.unallocatedDepositRecords;
		if (hasQuoteTerms) return job;
		const { data, error } = await apollo.query({
			query: JOB_TERMS,
			variables: { jobId: job.id, canViewPricing },
			fetchPolicy: "no-cache",
			// The service may keep the quote from this user.
			errorPolicy: "all",
		});
		// An error without a message lets the screen's banner show its default text.
		if (!data?.job) throw error ?? new Error();
		return { ...job, ...data.job };
	};
}
