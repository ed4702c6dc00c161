import { NetworkStatus } from "@apollo/client";
import { useEffect, useRef } from "react";

interface Asked {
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
export function useIsFirstResultPending({ data, error, loading, networkStatus, variables }: Asked) {
	const asked = JSON.stringify(variables ?? {});
	const answered = useRef<string>(undefined);
	useEffect(() => {
		if (!loading && data && !error) answered.current = asked;
	}, [data, error, loading, asked]);
	return loading && networkStatus < NetworkStatus.fetchMore && answered.current !== asked;
}
