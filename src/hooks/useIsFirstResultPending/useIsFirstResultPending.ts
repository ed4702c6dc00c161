import { NetworkStatus } from "@apollo/client";
import { useEffect, useRef } from "react";

interface QueryState {
	data?: unknown;
	error?: unknown;
	loading: boolean;
	networkStatus: NetworkStatus;
	variables?: object;
}

/**
 * Whether the service hasn't answered yet since the screen was opened. Until then no screen should say that a list is
 * empty: the cached list may be outdated.
 */
export function useIsFirstResultPending({
	data,
	error,
	loading,
	networkStatus,
	variables,
}: QueryState) {
	const variablesKey = JSON.stringify(variables ?? {});
	const loadedVariablesKey = useRef<string>(undefined);
	useEffect(() => {
		if (!loading && data && !error) loadedVariablesKey.current = variablesKey;
	}, [data, error, loading, variablesKey]);
	// Further pages and refetches on request aren't the first result.
	const isFirstQuery = networkStatus < NetworkStatus.fetchMore;
	return loading && isFirstQuery && loadedVariablesKey.current !== variablesKey;
}
