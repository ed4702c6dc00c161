import { useCallback, useEffect, useRef } from "react";
import { useLatest } from "@/utils/useLatest";
import { askUntilAnswered } from "./askUntilAnswered";
import { isOutage } from "./isOutage";

/**
 * For providers, which don't use `useQuery`: returns a function that runs `ask` and retries it automatically
 * while it fails. `ask` must reject with the query's original error. The returned promise resolves after the
 * first attempt, even if that failed.
 */
export function useUntilAnswered(ask: () => Promise<unknown>): () => Promise<void> {
	const latest = useLatest(ask);
	const end = useRef<() => void>(undefined);
	const isGone = useRef(false);
	useEffect(() => {
		isGone.current = false;
		return () => {
			isGone.current = true;
			end.current?.();
		};
	}, []);
	return useCallback(async () => {
		try {
			await latest.current();
			end.current?.();
		} catch (error) {
			end.current?.();
			const isAwaited = !isGone.current && isOutage(error);
			end.current = isAwaited ? askUntilAnswered(() => latest.current()) : undefined;
		}
	}, []);
}
