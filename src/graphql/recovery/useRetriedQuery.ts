import { useCallback, useEffect, useRef } from "react";
import { useLatest } from "@/utils/useLatest";
import { isTemporaryFailure } from "./isTemporaryFailure";
import { retryQuery } from "./retryQuery";

/**
 * For providers, which don't use `useQuery`: returns a function that runs `runQuery` and retries it automatically
 * while it fails. `runQuery` must reject with the query's original error. The returned promise resolves after the
 * first attempt, even if that failed.
 */
export function useRetriedQuery(runQuery: () => Promise<unknown>): () => Promise<void> {
	const latestRunQuery = useLatest(runQuery);
	const stopRetryingRef = useRef<() => void>(undefined);
	const isUnmountedRef = useRef(false);
	useEffect(() => {
		isUnmountedRef.current = false;
		return () => {
			isUnmountedRef.current = true;
			stopRetryingRef.current?.();
		};
	}, []);
	return useCallback(async () => {
		try {
			await latestRunQuery.current();
			stopRetryingRef.current?.();
		} catch (error) {
			stopRetryingRef.current?.();
			const shouldRetry = !isUnmountedRef.current && isTemporaryFailure(error);
			stopRetryingRef.current = shouldRetry
				? retryQuery(() => latestRunQuery.current())
				: undefined;
		}
	}, []);
}
