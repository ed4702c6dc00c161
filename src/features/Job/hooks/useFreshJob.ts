import { useCallback } from "react";
import { useFreshAnswer } from "@/hooks/useFreshAnswer";
import { JOB_QUERY } from "./documents";
import { type Job, useJobQueryVariables } from "./useJobQuery";

/** Fetches the job again for all screens that show it, even after the calling screen has closed. */
export function useFreshJob(jobId: string): () => Promise<Job | null | undefined> {
	const fetch = useFreshAnswer(JOB_QUERY, useJobQueryVariables(jobId));
	return useCallback(async () => (await fetch())?.job, [fetch]);
}
