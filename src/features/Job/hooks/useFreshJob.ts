import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useLatest } from "@/utils/useLatest";
import { JOB_QUERY } from "./documents";
import { type Job, useJobQueryVariables } from "./useJobQuery";

/** Fetches the job anew, for every screen that shows it, also after one of them has closed. */
export function useFreshJob(jobId: string): () => Promise<Job | null | undefined> {
	const client = useApolloClient();
	const variables = useLatest(useJobQueryVariables(jobId));
	return useCallback(async () => {
		const { data } = await client.query({
			query: JOB_QUERY,
			variables: variables.current,
			fetchPolicy: "network-only",
		});
		return data?.job;
	}, [client]);
}
