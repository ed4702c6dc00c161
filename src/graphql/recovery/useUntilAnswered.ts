import { useCallback, useEffect, useRef } from "react";
import { useLatest } from "@/utils/useLatest";
import { askUntilAnswered } from "./askUntilAnswered";
import { isOutage } from "./isOutage";

/**
 * For what stands around all screens and is no `useQuery`: asks now, and again by itself while that fails.
 * `ask` rejects with the query's own error. What this returns resolves after the first attempt, however it went.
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
