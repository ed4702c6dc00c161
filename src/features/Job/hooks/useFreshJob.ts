import { useCallback } from "react";
import { useFreshAnswer } from "@/hooks/useFreshAnswer";
import { JOB_QUERY } from "./documents";
import { type Job, useJobQueryVariables } from "./useJobQuery";

/** Fetches the job anew, for every screen that shows it, also after one of them has closed. */
export function useFreshJob(jobId: string): () => Promise<Job | null | undefined> {
	const fetch = useFreshAnswer(JOB_QUERY, useJobQueryVariables(jobId));
	return useCallback(async () => (await fetch())?.job, [fetch]);
}
