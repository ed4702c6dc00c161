import { useCallback, useEffect, useRef, useState } from "react";

/** "auto": the user or the network has returned. "manual": the user has pulled to refresh. */
export type RefreshType = "auto" | "manual";

/** How long a refresh lasts if no card refetches. */
const REFRESH_WITHOUT_REFETCH_MS = 1000;
/** How long it goes on after the last card has refetched. */
const AFTER_LAST_REFETCH_MS = 100;

/** Runs one refresh at a time: from its trigger until every registered card has refetched. */
export function useRefresh() {
	const [refreshType, setRefreshType] = useState<RefreshType>();
	const [refetchTokens] = useState(() => new Set<symbol>());
	const isRefreshRunning = useRef(false);
	const endTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
	useEffect(() => () => clearTimeout(endTimer.current), []);

	const endRefresh = useCallback(() => {
		if (refetchTokens.size) return;
		isRefreshRunning.current = false;
		setRefreshType(undefined);
	}, [refetchTokens]);
	const scheduleEnd = useCallback(
		(ms: number) => {
			clearTimeout(endTimer.current);
			endTimer.current = setTimeout(endRefresh, ms);
		},
		[endRefresh],
	);
	const triggerRefresh = useCallback(
		(type: RefreshType) => {
			if (isRefreshRunning.current) return;
			isRefreshRunning.current = true;
			refetchTokens.clear();
			setRefreshType(type);
			scheduleEnd(REFRESH_WITHOUT_REFETCH_MS);
		},
		[refetchTokens, scheduleEnd],
	);
	const registerRefetch = useCallback(() => {
		const token = Symbol();
		refetchTokens.add(token);
		return token;
	}, [refetchTokens]);
	const completeRefetch = useCallback(
		(token: symbol) => {
			if (refetchTokens.delete(token) && !refetchTokens.size) scheduleEnd(AFTER_LAST_REFETCH_MS);
		},
		[refetchTokens, scheduleEnd],
	);
	return { refreshType, triggerRefresh, registerRefetch, completeRefetch };
}
