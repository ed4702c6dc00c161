import { useCallback } from "react";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { JOB_QUERY } from "./documents";
import { type Job, useJobQueryVariables } from "./useJobQuery";

/** Fetches the job again for all screens that show it, even after the calling screen has closed. */
export function useFreshJob(jobId: string): () => Promise<Job | null | undefined> {
	const variables = useJobQueryVariables(jobId);
	const fetchQuery = useFetchNewest(JOB_QUERY, variables);
	return useCallback(async () => {
		const data = await fetchQuery();
		return data?.job;
	}, [fetchQuery]);
}
