import { useApolloClient } from "@apollo/client/react";
import { invoiceOfJob } from "@/features/LineItem";
import { fromNetwork } from "@/graphql/submit";
import { addedLineItems } from "../utils/addedLineItems";
import { JOB_QUERY } from "./documents";
import { useJobQueryVariables } from "./useJobQuery";
import { useJobToBill } from "./useJobToBill";

/**
 * Returns a function that fetches a job and starts an invoice for the work that was added after its instalments were
 * agreed on.
 */
export function useInvoiceOfAdded() {
	const apollo = useApolloClient();
	const variables = useJobQueryVariables("");
	const toBill = useJobToBill();
	return async (jobId: string) => {
		const { data } = await apollo.query({
			query: JOB_QUERY,
			variables: { ...variables, jobId },
			...fromNetwork,
		});
		if (!data?.job) throw new Error();
		return { ...invoiceOfJob(await toBill(data.job)), lineItems: addedLineItems(data.job) };
	};
}
